import { memo } from 'react';
import { View } from 'react-native';
import type { Fighter } from '@/api/athlete';
import type { ContentId } from '@/api/contentModel';
import { formatRecord } from '@/api/fight/fightLabels';
import { useRealm } from '@/components/contexts/RealmContext';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { formatNickname, getFullName } from '../fighterNames';
import { Headshot } from '../Headshot';
import { PlayerRanking } from '../PlayerRanking';
import { buildStyles, CARD_HEIGHT } from './styles';

interface Props extends Omit<Fighter, 'fighterID' | 'externalSource'> {
  componentId: string;
  id: ContentId;
  externalId?: ContentId;
}

export const ItemAthleteCard = memo(function ItemAthleteCard({
  componentId,
  id,
  externalId,
  ...fighter
}: Props) {
  const styles = buildStyles(useRealm().theme);
  const open = () =>
    navigate({ componentId, screen: Screens.ATHLETE_PROFILE, passProps: { id, externalId } });
  const record = <VLKText style={styles.record}>{formatRecord(fighter)}</VLKText>;

  return (
    <Touchable onPress={open} accessibilityRole="button" style={styles.card}>
      <Headshot uri={fighter.image} width={isTablet ? 220 : 100} height={CARD_HEIGHT} />
      <View style={styles.details}>
        <PlayerRanking rank={fighter.rank} category={fighter.category} />
        <VLKText style={styles.name} numberOfLines={1}>
          {getFullName(fighter).toUpperCase()}
        </VLKText>
        {!!fighter.nickname && (
          <VLKText style={styles.nickname} numberOfLines={1}>
            {formatNickname(fighter.nickname)}
          </VLKText>
        )}
        {!isTablet && record}
      </View>
      {isTablet && (
        <>
          {record}
          <VLKText style={styles.viewProfile}>{getLabel('viewProfile').toUpperCase()}</VLKText>
        </>
      )}
    </Touchable>
  );
});
