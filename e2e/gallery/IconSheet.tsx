/*
 * Draws each entry of the Icons table above its name, after two names that are listed by hand. The
 * sheet reads the table's keys, so a new icon appears without a change here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon, Icons } from '@/components/ui/Icon';

export const IconSheet = () => (
  <View style={styles.sheet}>
    {['Live', '4K', ...Object.keys(Icons)].map(name => (
      <View key={name} style={styles.cell}>
        <Icon icon={name} />
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

/**
 * Can stand below its use, because the component reads it only when it renders, after the module
 * has loaded.
 */
const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { width: 100, minHeight: 72, alignItems: 'center', justifyContent: 'space-between' },
  name: { color: '#888888', fontSize: 10 },
});
