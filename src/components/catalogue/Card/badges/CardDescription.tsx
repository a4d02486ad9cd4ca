import { memo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import { styles } from './styles';

interface Props {
  description?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const CardDescription = memo(function CardDescription({
  description,
  containerStyle,
  textStyle,
}: Props) {
  const { fonts } = useRealm().theme;
  return (
    <View style={containerStyle}>
      <VLKText
        numberOfLines={3}
        style={[styles.description, { fontFamily: fonts.secondaryName }, textStyle]}
      >
        {description}
      </VLKText>
    </View>
  );
});
