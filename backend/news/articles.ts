import type { PictureKind } from '../pictures/kinds';

interface Article {
  id: string;
  title: string;
  description: string;
  picture: PictureKind;
  /** Markdown. */
  body: string;
}

export const articles: Article[] = [
  {
    id: '3001',
    title: 'Late goal settles the harbour derby',
    description: 'Eighty-nine minutes of rain, and then one touch.',
    picture: 'stadium',
    body: `The north stand had begun to empty when the corner came over. **Ilse Maren** rose between two defenders and turned the ball in off the post.

## A night for the patient
Both sides had hit the bar before half-time. After it, the pitch grew heavy and the passing shorter.<br>“We knew that one chance would come,” said Maren. “You only have to be there.”

- Shots: 14 to 9
- Possession: 52 to 48 per cent
- Attendance: 31,204`,
  },
  {
    id: '3002',
    title: 'How we filmed the first light on the ridge',
    description: 'Eleven mornings, two cameras, forty seconds of film.',
    picture: 'mountains',
    body: `The sun reaches the ridge for less than a minute before cloud closes over it. Our crew slept at the hut and climbed in the dark.

On the **eleventh morning** the valley stayed clear. What you see in the opening of *The Long Light* is that one take, uncut.`,
  },
  {
    id: '3003',
    title: 'The island ferry returns to its winter route',
    description: 'Three crossings a day until the spring tides.',
    picture: 'sea',
    body: `From Monday the boat leaves at 07:10, 12:40 and 17:55. Islanders had asked for an earlier crossing for years.

> “The school run is on the water here,” the harbour master told us.`,
  },
  {
    id: '3004',
    title: 'Six new series for the dark months',
    description: 'From a lighthouse mystery to a kitchen that never closes.',
    picture: 'city',
    body: `Our autumn begins with *Signal Fires*, a mystery told over one night. After it come five more, each with all its episodes on the first day.

1. Signal Fires
2. The Night Kitchen
3. Salt Road
4. Two Left Hands
5. Underneath the Orchard
6. Far Station`,
  },
];
