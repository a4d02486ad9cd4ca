export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

/**
 * Asks or tells the user something above everything else. Buttons keep the order given; one that
 * says "OK" stands in when there are none. Leaving a cancelable alert counts as its cancel button.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: { cancelable?: boolean },
) => void;
