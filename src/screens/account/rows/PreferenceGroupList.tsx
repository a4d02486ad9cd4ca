import type { ReactNode } from 'react';
import { ScrollView, View, type ViewProps } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { TestIDs } from '@/config/testIDs';
import { PreferenceItem } from './PreferenceItem';
import { buildStyles } from './styles';
import type { PreferenceRow } from './types';

/** Starts below the transparent top bar, and keeps a readable width on tablets. */
export function PreferenceScrollView({ children }: { children: ReactNode }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <ScrollView testID={TestIDs.SCROLLABLE_LIST}>
      <View style={styles.page}>{children}</View>
    </ScrollView>
  );
}

/** The panel around the rows of a group. */
export const PreferenceGroup = (props: Pick<ViewProps, 'children' | 'role'>) => (
  <View {...props} style={buildStyles(useRealm().theme).group} />
);

interface Props {
  optionGroups: PreferenceRow[][];
  /** Rendered below the groups. */
  children?: ReactNode;
}

export const PreferenceGroupList = ({ optionGroups, children }: Props) => (
  <PreferenceScrollView>
    {optionGroups.map(rows => (
      <PreferenceGroup key={rows[0]?.key}>
        {rows.map(({ key, ...row }, index) => (
          <PreferenceItem key={key} index={index} {...row} />
        ))}
      </PreferenceGroup>
    ))}
    {children}
  </PreferenceScrollView>
);
