import { useSection } from '@/components/hooks/useSection';
import { SectionListPure, type SectionListPureProps } from './SectionListPure';

type StoreProps = 'buckets' | 'fetch' | 'fetchNext' | 'isFetching';

interface Props extends Omit<SectionListPureProps, StoreProps> {
  section: string;
  endpoint?: string;
}

/** A section with a single bucket as a grid, connected to the store. */
export function SectionList({ section, endpoint, ...list }: Props) {
  const data = useSection({ section, endpoint, layout: 'grid' });
  return (
    <SectionListPure
      {...list}
      buckets={data.buckets}
      isFetching={data.isFetching}
      noResults={
        data.hasFailed ? { ...list.noResults, hasFailed: true, action: data.fetch } : list.noResults
      }
      fetch={data.fetch}
      fetchNext={bucketId => data.fetchNext({ bucketId })}
    />
  );
}
