/*
 * Draws the audio-only badge: a secondary `CardBadge` with an icon and a translated label inside.
 */
import { memo } from 'react';
import { getLabel } from '../../../services/translations';
import { useRealm } from '../../RealmContext';
import { StyleMetrics } from '../../StyleMetrics';
import { VLKText } from '../../VLKText';
import { type BadgeProps, CardBadge } from './CardBadge';
import { styles } from './styles';

/**
 * The caller's styles come last in their arrays and so win over the badge's own. `textStyle` is
 * applied to the label here and not handed on to `CardBadge`.
 */
export const CardAudioOnly = memo(function CardAudioOnly({
  containerStyle,
  textStyle,
  ...props
}: BadgeProps) {
  const { fonts } = useRealm().theme;
  return (
    <CardBadge
      {...props}
      icon="AudioOnly"
      iconFill={StyleMetrics.TEXT_COLOR}
      iconSize={StyleMetrics.FONT_SIZE_SMALLER}
      containerStyle={[styles.audioOnly, containerStyle]}
      secondaryBadge
    >
      <VLKText style={[styles.audioOnlyText, { fontFamily: fonts.secondaryName }, textStyle]}>
        {getLabel('audioOnlyBadge')}
      </VLKText>
    </CardBadge>
  );
});
