/*
 * Shows the button components next to each other in states that props alone decide: primary,
 * plain, with an icon, disabled, submitted, loading, full width and icon only.
 */
import { View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import { VLKText } from '@/components/ui/VLKText';

const long = 'A caption that is so long that it has to go on in a second line and then ends';

/**
 * No button gets a press handler, so a state can be changed only through its props here. The
 * full-width button sits in a row with two others to show how it shares the line with them.
 */
export const Buttons = () => (
  <>
    <Button text="Primary" primary />
    <Button text="Plain" />
    <Button text="With an icon" primary icon="Play" />
    <Button text={long} primary />
    <Button text="Disabled" primary disabled />
    <Button text="Submitted" primary submitState={{ submitted: true }} />
    <Button loading />
    <View style={{ flexDirection: 'row' }}>
      <Button text="Full width" primary fullWidth />
      <Button iconOnly icon="Plus" text="Add" />
      <Button iconOnly icon="Plus" text="Add" secondary />
    </View>
    <View style={{ flexDirection: 'row', gap: 24 }}>
      <ButtonIcon icon="Star" selected />
      <ButtonIcon icon="StarOutlined" />
      <ButtonIcon icon="ArrowLeft" />
    </View>
    <VLKText style={{ color: '#FFFFFF' }}>Text in the direction of the language (2).</VLKText>
  </>
);
