import { memo } from 'react';
import { TouchableHighlight, View } from 'react-native';
import type { WatchlistSummary } from '@/api/watchlist';
import { tint } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import { ContentAnimation } from '@/components/ui/ContentAnimation';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation';
import { callConfirmPrompt } from '@/services/alerts';
import { getLabel } from '@/services/translations';
import { useAppDispatch } from '@/store/hooks';
import { WatchlistActions } from '@/store/watchlist/actions';
import { QuadImage } from '../QuadImage';
import { styles } from './styles';

interface Props {
  componentId: string;
  watchlist: WatchlistSummary;
}

export const WatchlistCard = memo(function WatchlistCard({ componentId, watchlist }: Props) {
  const {
    watchlistExternalId,
    name,
    thumbnails,
    ownership,
    ownerExternalId: ownerExid,
  } = watchlist;
  const { colors, fonts } = useRealm().theme;
  const dispatch = useAppDispatch();

  const open = () =>
    navigate({ componentId, screen: Screens.WATCHLIST, passProps: { watchlistExternalId } });

  function confirmDelete() {
    const onPress = () =>
      dispatch(WatchlistActions.deleteRequest({ ownerExid, watchlistExternalId, ownership }));
    callConfirmPrompt(
      { text: getLabel('delete'), style: 'destructive', onPress },
      'deleteConfirmation',
      'deleteConfirmationDescription',
    );
  }

  // The outline keeps the shape of a card whose mosaic is blank.
  const surface = tint(colors.background);
  return (
    <ContentAnimation style={styles.card}>
      <TouchableHighlight
        activeOpacity={0.9}
        underlayColor={StyleMetrics.WHITE_COLOR}
        onPress={open}
        accessibilityRole="button"
        accessibilityLabel={name}
        style={[styles.clip, { borderColor: surface }]}
      >
        <View style={{ backgroundColor: surface }}>
          <QuadImage images={thumbnails} />
          <View style={styles.cardFooter}>
            <VLKText
              numberOfLines={2}
              style={[styles.name, { fontFamily: fonts.secondaryBoldName }]}
            >
              {name}
            </VLKText>
          </View>
        </View>
      </TouchableHighlight>
      <ButtonIcon
        icon="Delete"
        label={`${getLabel('delete')} ${name}`}
        onPress={confirmDelete}
        style={styles.delete}
      />
    </ContentAnimation>
  );
});
