import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnnouncement } from '@/components/ui/Announcement';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import { buildMessageStyles, styles } from './styles';

/** One line on a poster that says why no video plays, and a button that may help. */
export function Notice({ text, children }: { text: LabelKey; children?: ReactNode }) {
  const { notice } = buildMessageStyles(useRealm().theme);
  useAnnouncement(getLabel(text));
  return (
    <View style={styles.message} role="alert">
      <VLKText style={notice}>{getLabel(text)}</VLKText>
      {children}
    </View>
  );
}
