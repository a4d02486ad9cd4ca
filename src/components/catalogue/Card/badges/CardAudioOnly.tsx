import { memo } from 'react';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { type BadgeProps, CardBadge } from './CardBadge';
import { styles } from './styles';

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
