import type { HeroData } from '@/api/contentModel';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { FixedRatioImage } from '@/components/ui/Image';
import { styles } from './styles';

export function TitleImage({ data: { title, titleImage } }: { data: HeroData }) {
  const { width } = useDimensions();
  return (
    <FixedRatioImage
      source={{ uri: titleImage }}
      width={width / 2.5}
      maxHeight={100}
      resizeMode="contain"
      style={styles.image}
      accessibilityRole="header"
      accessibilityLabel={title}
    />
  );
}
