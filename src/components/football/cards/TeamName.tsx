import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { VLKText } from '@/components/ui/VLKText';
import { buildStyles } from './styles';

/** The last word of a name gets a line of its own. */
export function TeamName({ name = '', isLeftSide }: { name?: string; isLeftSide?: boolean }) {
  const styles = buildStyles(useRealm().theme);
  const textAlign = useTextAlign(isLeftSide ? 'RIGHT' : 'LEFT');
  return (
    <VLKText style={[styles.team, { textAlign }]} numberOfLines={2}>
      {name.replace(/(\w) (\w+)$/, '$1\n$2')}
    </VLKText>
  );
}
