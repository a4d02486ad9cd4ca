/*
 * Shows the first report of a match, with its title in capitals and its body rendered from
 * Markdown.
 */
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Markdown } from '@/components/shell/Markdown';
import { VLKText } from '@/components/ui/VLKText';
import { buildReportStyles } from './styles';
import type { MatchTabProps } from './types';

export function MatchReport({ componentId, data }: MatchTabProps) {
  const styles = buildReportStyles(useRealm().theme);
  // Further reports are ignored; a missing match or an empty list leaves both values undefined.
  const { title, body } = data?.matchData.matchReports?.[0] ?? {};
  // The double negation turns an empty text into false, as React Native rejects a bare string
  // outside a text element.
  return (
    <View style={styles.report}>
      {!!title && (
        <VLKText style={styles.title} numberOfLines={3} accessibilityRole="header">
          {title.toUpperCase()}
        </VLKText>
      )}
      {!!body && <Markdown componentId={componentId}>{body}</Markdown>}
    </View>
  );
}
