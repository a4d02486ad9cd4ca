import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { ExternalEPGTabs } from '@/store/externalEPG/tabs';

interface Props {
  activeTab: ExternalEPGTabs;
  handleTabPress: (tab: ExternalEPGTabs) => void;
}

export function ExternalEPGHeader({ activeTab, handleTabPress }: Props) {
  const fontFamily = useRealm().theme.fonts.secondaryName;
  return (
    <View role="tablist" style={styles.row}>
      {Object.values(ExternalEPGTabs).map(tab => {
        const isActive = tab === activeTab;
        return (
          <Touchable
            key={tab}
            accessibilityRole="tab"
            aria-selected={isActive}
            onPress={() => handleTabPress(tab)}
            style={[styles.tab, isActive && styles.activeTab]}
          >
            <VLKText
              numberOfLines={1}
              style={[styles.title, isActive && styles.activeTitle, { fontFamily }]}
            >
              {getLabel(tab)}
            </VLKText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: StyleMetrics.GUTTER,
    borderBottomWidth: 1,
    borderBottomColor: StyleMetrics.DARK_GREY_COLOR,
  },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: StyleMetrics.WHITE_COLOR },
  title: { color: StyleMetrics.GREY_COLOR, fontSize: StyleMetrics.FONT_SIZE_SMALL },
  activeTitle: { color: StyleMetrics.WHITE_COLOR },
});
