import type { StyleProp, TextStyle } from 'react-native';
import { AccessTypes, type ContentItem } from '@/api/contentModel';
import { WhereToWatch } from '@/components/catalogue/WhereToWatch';
import { VLKText } from '@/components/ui/VLKText';
import { getUpcomingDateTime } from '@/services/dates';
import { listStyles } from './styles';

interface Props {
  event: ContentItem;
  titleStyle: StyleProp<TextStyle>;
  dateStyle: StyleProp<TextStyle>;
}

/** The title and start of an event and, when it is geo-blocked, its local broadcaster. */
export function EventSummary({ event, titleStyle, dateStyle }: Props) {
  const { title = '', startDate, accessLevel, localBroadcasters } = event;
  const broadcaster = localBroadcasters?.[0];
  return (
    <>
      <VLKText numberOfLines={2} style={titleStyle}>
        {title.toUpperCase()}
      </VLKText>
      {!!startDate && <VLKText style={dateStyle}>{getUpcomingDateTime(startDate)}</VLKText>}
      {accessLevel === AccessTypes.GEOBLOCKED && (
        <WhereToWatch
          featured
          name={broadcaster?.name}
          logoUrl={broadcaster?.logo}
          style={listStyles.whereToWatch}
        />
      )}
    </>
  );
}
