/*
 * Renders a table header above two sample rows, all with the same field list so that their columns
 * match. A pressed row passes its id to the state setter, and the row whose id equals the state is
 * highlighted.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { GOLF_COLORS } from './colors';
import { leaderboardFields } from './columns';
import { GolfPlayerItem } from './GolfPlayerItem';
import { GolfTableHeader } from './GolfTableHeader';

/**
 * The rows mix numbers and text: -9 and -4 show in red, while 'E' and '+1' stay blue.
 */
const ROWS = [
  {
    golfPos: 1,
    golfFirstName: 'Eivind',
    golfLastName: 'Thorsen',
    golfPar: -9,
    golfThru: 'F',
    golfRound: -4,
  },
  {
    golfPos: 2,
    golfFirstName: 'Tunde',
    golfLastName: 'Abara',
    golfPar: 'E',
    golfThru: '12*',
    golfRound: '+1',
  },
];

/** Shows the header and the rows with sample data. */
export function GolfLeaderboardDemo() {
  const [selectedId, setSelectedId] = useState<string>();
  return (
    <View style={{ backgroundColor: GOLF_COLORS.white }}>
      <GolfTableHeader fields={leaderboardFields} />
      {ROWS.map(data => (
        <GolfPlayerItem
          key={data.golfLastName}
          id={data.golfLastName}
          fields={leaderboardFields}
          data={data}
          isSelected={data.golfLastName === selectedId}
          onPress={setSelectedId}
        />
      ))}
    </View>
  );
}
