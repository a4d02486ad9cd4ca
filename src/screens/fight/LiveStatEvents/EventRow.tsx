/*
 * Draws one event as a pressable box, with a group heading above it when the list supplies one.
 * The row holds no state and sends no request: a press passes only the event's id to the next
 * screen, which loads the rest for itself.
 */
import { View } from 'react-native';
import type { FightEvent } from '@/api/liveStat';
import { useRealm } from '@/components/contexts/RealmContext';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation';
import { getLabel, type LabelKey } from '@/services/translations';
import { LiveNow } from '../Badges';
import { buildStyles } from './styles';

/**
 * The caller works out the heading, because a single row cannot tell where a group starts.
 */
interface Props {
  componentId: string;
  event: FightEvent;
  /** Set on the first row of a group. */
  heading?: LabelKey;
}

export function EventRow({ componentId, event, heading }: Props) {
  const { eventId, title, description, live } = event;
  const styles = buildStyles(useRealm().theme);
  // The heading is outside the touchable and so does not react to a press. The double negation on
  // the description stops an empty string from ending up as a bare child of the View, where React
  // Native allows no text.
  return (
    <View>
      {heading && (
        <VLKText accessibilityRole="header" style={styles.heading}>
          {getLabel(heading).toUpperCase()}
        </VLKText>
      )}
      <Touchable
        accessibilityRole="button"
        onPress={() =>
          navigate({ componentId, screen: Screens.LIVE_STAT_EVENT, passProps: { eventId } })
        }
        style={[styles.box, live && styles.liveBox]}
      >
        <View style={styles.texts}>
          <VLKText style={styles.title}>{title}</VLKText>
          {!!description && <VLKText style={styles.description}>{description}</VLKText>}
        </View>
        {live && <LiveNow />}
      </Touchable>
    </View>
  );
}
