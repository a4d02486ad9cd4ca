// biome-ignore-all lint/suspicious/noArrayIndexKey: a column is identified by its position
import { FlatList, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { NoResults } from '@/components/shell/NoResults';
import { VLKText } from '@/components/ui/VLKText';
import { formatHeading, getCells, isScoreColumn } from './columns';
import { buildStyles, layout } from './styles';

type Row = Record<string, string>;

/**
 * Without a heading, as when a row has more cells than there are headings, the column shares the
 * free width. Score columns are narrower than text columns.
 */
function setColumnStyles(heading?: string) {
  if (heading === undefined) return layout.flexibleColumn;
  return isScoreColumn(heading) ? layout.scoreColumn : layout.textColumn;
}

/**
 * Headings and cells are matched by position alone, so the order of a row's fields must follow the
 * headings.
 */
export function EventDataTable({ headings, rows }: { headings: string[]; rows: Row[] }) {
  const styles = buildStyles(useRealm().theme);

  // Rows 0, 2, 4 and so on are shaded. Cells from the third column on are centred whatever their
  // heading, while headings are centred only over score columns.
  const renderRow = ({ item, index }: { item: Row; index: number }) => (
    <View accessible role="listitem" style={[layout.row, index % 2 === 0 && layout.shaded]}>
      {getCells(item).map((cell, column) => (
        <VLKText
          key={column}
          numberOfLines={1}
          style={[styles.cell, setColumnStyles(headings[column]), column > 1 && layout.centred]}
        >
          {cell}
        </VLKText>
      ))}
    </View>
  );

  // The headings sit outside the list, so they stay in place while the rows scroll. Their label
  // keeps the full wording for screen readers, since the visible text is abbreviated.
  return (
    <>
      <View style={headings.length > 0 ? layout.row : layout.gap}>
        {headings.map((heading, column) => (
          <VLKText
            key={column}
            aria-label={heading}
            style={[
              styles.heading,
              setColumnStyles(heading),
              isScoreColumn(heading) && layout.centred,
            ]}
          >
            {formatHeading(heading)}
          </VLKText>
        ))}
      </View>
      <FlatList
        role="list"
        tabIndex={0}
        data={rows}
        renderItem={renderRow}
        keyExtractor={(_, index) => String(index)}
        ListEmptyComponent={<NoResults isSmall />}
        contentContainerStyle={layout.rows}
      />
    </>
  );
}
