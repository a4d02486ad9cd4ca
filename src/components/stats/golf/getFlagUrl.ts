export function getFlagUrl(code: string, host: string, scale?: number) {
  const name = encodeURIComponent(code);
  const file = scale ? `${scale}x/${name}@${scale}x` : name;
  return { uri: `https://${host}/assets/img/flags/PNG/${file}.png` };
}
