import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnnouncement } from '@/components/ui/Announcement';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import { buildMessageStyles, styles } from './styles';

interface Props {
  text: LabelKey;
  /** Makes the text its title. */
  description?: LabelKey;
  children?: ReactNode;
}

/** Says on a poster why no video plays, with a button that may help. */
export function Notice({ text, description, children }: Props) {
  const textStyles = buildMessageStyles(useRealm().theme);
  const labels = [text, ...(description ? [description] : [])].map(key => getLabel(key));
  useAnnouncement(labels.join('. '));
  return (
    <View style={styles.message} role="alert">
      <VLKText style={description ? textStyles.title : textStyles.notice}>{labels[0]}</VLKText>
      {description && <VLKText style={textStyles.description}>{labels[1]}</VLKText>}
      {children}
    </View>
  );
}
