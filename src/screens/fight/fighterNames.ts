export const getFullName = (fighter?: { firstName?: string; lastName?: string }) =>
  [fighter?.firstName, fighter?.lastName].filter(Boolean).join(' ');

export const formatNickname = (nickname: string) => `"${nickname.toUpperCase()}"`;
