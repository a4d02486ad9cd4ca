import { memo } from 'react';
import { getLabel } from '../../../services/translations';
import { useRealm } from '../../RealmContext';
import { StyleMetrics } from '../../StyleMetrics';
import { VLKText } from '../../VLKText';
import { type BadgeStyles, CardBadge } from './CardBadge';
import { styles } from './styles';

interface Props extends BadgeStyles {
  half?: boolean;
}

export const CardAudioOnly = memo(function CardAudioOnly({
  containerStyle,
  textStyle,
  ...props
}: Props) {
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
