/*
 * Shows the interactive controls in three groups: buttons with checkboxes and an animated panel,
 * text inputs, and tabs. The first group hangs on a single flag in state, which links the Save
 * button, two of the checkboxes and the panel. The other two groups keep no state of their own and
 * leave it to the components they render.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { BackButton } from '@/components/shell/BackButton';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { Checkbox } from '@/components/ui/Checkbox';
import { Divider } from '@/components/ui/Divider';
import { Loader } from '@/components/ui/Loader';
import { SizeAnimation } from '@/components/ui/SizeAnimation';
import { buildTabStyle, TabItem, Tabs } from '@/components/ui/Tabs';
import { VLKText } from '@/components/ui/VLKText';
import { VLKTextInput } from '@/components/ui/VLKTextInput';

const Label = ({ text }: { text: string }) => (
  <VLKText style={{ color: '#FFFFFF' }}>{text}</VLKText>
);

export function Controls() {
  // Starts as true, so at first Save is enabled and the panel visible; a press on either of the
  // first two checkboxes turns both off.
  const [isChecked, setIsChecked] = useState(true);
  // The first checkbox has the setter itself as its handler, which relies on onPress passing the
  // new value. The second displays the opposite of the flag and therefore flips it by hand, and
  // the third has no handler at all.
  return (
    <>
      <BackButton icon="ArrowLeft" iconWidth={14} iconHeight={14} label="BACK" {...useLayout()} />
      <ButtonRow>
        <Button text="Cancel" fullWidth />
        <Button text="Save" primary fullWidth disabled={!isChecked} />
      </ButtonRow>
      <View style={{ flexDirection: 'row', gap: 24 }}>
        <Checkbox isChecked={isChecked} onPress={setIsChecked} label="Chosen" />
        <Checkbox isChecked={!isChecked} onPress={() => setIsChecked(!isChecked)} label="Not" />
        <Checkbox isChecked={false} label="Fixed" />
      </View>
      <Divider />
      <Divider>
        <Label text="or" />
      </Divider>
      <SizeAnimation y={40} visible={isChecked} style={{ backgroundColor: '#232323' }}>
        <Label text="SplashFrame while it is chosen" />
      </SizeAnimation>
      <View style={{ height: 120 }}>
        <Loader />
      </View>
    </>
  );
}

/**
 * Covers an empty value, a short one and one of 56 characters, just under the limit of 60. The
 * values serve as React keys too, so they must differ from one another. Only one field asks for
 * the focus, since a page can give it to just one.
 */
export const Inputs = () => (
  <>
    {['', 'Finals', 'A name that is a good deal longer than the field is wide'].map(value => (
      <VLKTextInput
        key={value}
        value={value}
        maxLength={60}
        showClearButton
        showLetterCount
        autoFocus={value === 'Finals'}
        accessibilityLabel="Name"
        style={{
          height: 44,
          paddingStart: 12,
          borderWidth: 1,
          borderColor: 'rgba(255, 255, 255, 0.6)',
          borderRadius: 4,
        }}
      />
    ))}
  </>
);

/**
 * The const assertion keeps the labels as literal types; without it they would widen to plain
 * strings.
 */
export const TabBar = () => (
  <Tabs styles={buildTabStyle(useRealm().theme)} defaultTabIndex={1}>
    {(['info', 'fightCardHeading', 'schedule', 'download', 'fixtures', 'events'] as const).map(
      label => (
        <TabItem key={label} label={label}>
          <Label text={`The content of ${label}`} />
        </TabItem>
      ),
    )}
  </Tabs>
);
