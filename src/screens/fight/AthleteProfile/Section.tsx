/*
 * Provides the building blocks of the profile: a titled section, a link for its title row, and a
 * label with its value. Section takes the link as a ready element, so it knows nothing of where
 * the link leads. Texts are passed as label keys and translated here.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useLeftToRightText } from '@/components/fight/useLeftToRightText';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { buildStyles } from './styles';

interface SectionProps {
  title: LabelKey;
  titleLink?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The style is applied after the section's own, so a caller can override single properties, as the
 * paired statistics do.
 */
export function Section({ title, titleLink, style, children }: SectionProps) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.section, style]}>
      <View style={styles.sectionHeader}>
        <VLKText role="heading" style={styles.sectionTitle}>
          {getLabel(title).toUpperCase()}
        </VLKText>
        {titleLink}
      </View>
      <View style={styles.sectionBody}>{children}</View>
    </View>
  );
}

/**
 * The larger hit area makes the small text and arrow easier to tap.
 */
export function SectionTitleLink({ text, onPress }: { text: LabelKey; onPress: () => void }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Touchable
      onPress={onPress}
      hitSlop={StyleMetrics.HIT_SLOP_BIG}
      accessibilityRole="button"
      style={styles.link}
    >
      <VLKText style={styles.label}>{getLabel(text).toUpperCase()}</VLKText>
      <Icon
        icon="ArrowRight"
        fill={StyleMetrics.GREY_COLOR}
        width={22}
        height={22}
        style={styles.linkIcon}
      />
    </Touchable>
  );
}

/**
 * Items in one row must add up to less than 100% to leave gaps: two halves take 95%, three thirds
 * 90%.
 */
const TABLET_WIDTHS = { full: '100%', half: '47.5%', third: '30%' } as const;

interface SectionMetaProps {
  label: LabelKey;
  value?: number | string;
  suffix?: string;
  type?: keyof typeof TABLET_WIDTHS;
}

/**
 * The type matters on tablets alone; on a phone an item takes the full width.
 */
export function SectionMeta({ label, value, suffix = '', type = 'full' }: SectionMetaProps) {
  const styles = buildStyles(useRealm().theme);
  // Value and suffix go through this as one string, so that 47 and % stay together as 47% in a
  // right-to-left layout. An undefined value gives a dash without the suffix, while 0 is shown as
  // a number.
  const leftToRight = useLeftToRightText();
  return (
    <View accessible style={[styles.meta, { width: isTablet ? TABLET_WIDTHS[type] : '100%' }]}>
      <VLKText style={styles.label}>{getLabel(label).toUpperCase()}</VLKText>
      <VLKText style={styles.value}>
        {value === undefined ? '-' : leftToRight(`${value}${suffix}`)}
      </VLKText>
    </View>
  );
}
