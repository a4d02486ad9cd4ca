import { useState } from 'react';
import { View } from 'react-native';
import { BackButton } from '../../src/components/BackButton';
import { Button } from '../../src/components/Button';
import { ButtonRow } from '../../src/components/ButtonRow';
import { Checkbox } from '../../src/components/Checkbox';
import { Divider } from '../../src/components/Divider';
import { useLayout } from '../../src/components/LayoutContext';
import { Loader } from '../../src/components/Loader';
import { useRealm } from '../../src/components/RealmContext';
import { SizeAnimation } from '../../src/components/SizeAnimation';
import { buildTabStyle, TabItem, Tabs } from '../../src/components/Tabs';
import { VLKText } from '../../src/components/VLKText';
import { VLKTextInput } from '../../src/components/VLKTextInput';

const Words = ({ text }: { text: string }) => (
  <VLKText style={{ color: '#FFFFFF' }}>{text}</VLKText>
);

export function Controls() {
  const [isChecked, setIsChecked] = useState(true);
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
        <Words text="or" />
      </Divider>
      <SizeAnimation y={40} visible={isChecked} style={{ backgroundColor: '#232323' }}>
        <Words text="Shown while it is chosen" />
      </SizeAnimation>
      <View style={{ height: 120 }}>
        <Loader />
      </View>
    </>
  );
}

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

export const TabBar = () => (
  <Tabs styles={buildTabStyle(useRealm().theme)} defaultTabIndex={1}>
    {['info', 'fightCardHeading', 'schedule', 'download', 'fixtures', 'events'].map(label => (
      <TabItem key={label} label={label}>
        <Words text={`What stands under ${label}`} />
      </TabItem>
    ))}
  </Tabs>
);
