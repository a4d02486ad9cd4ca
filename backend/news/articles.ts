/*
 * Holds the news articles as constant data, typed so that a wrong category or image kind fails at
 * compile time. The texts are written by hand, and some refer to things defined elsewhere: *The
 * Long Light* and *Signal Fires* are also titles in media/titles.ts, so renaming a film there
 * means changing the articles that mention it.
 */
import type { ImageKind } from '../images/kinds';

/**
 * The shape that the entries below share. `category` is the one optional field, so code that
 * groups or filters articles has to deal with its absence. Title and description are plain text in
 * all entries, and Markdown is found in `body` alone.
 */
export interface Article {
  /**
   * Unique in the list, and a string although it looks like a number, so compare it with `'3001'`
   * and not with 3001. The ids follow a pattern: 3001 to 3005 are a mixed group, then 301x is
   * football, 302x fights, 303x basketball and 304x golf. Nothing in the type enforces this, and
   * 3001 is a football article too, so read the sport from `category` and not from the id.
   */
  id: string;
  /** Absent for general news. */
  category?: 'football' | 'fights' | 'basketball' | 'golf';
  /**
   * The headline, written as a sentence without a full stop. Apostrophes are typographic, as in
   * “Thorsen’s”, so they need no escaping inside the single quotes of the source.
   */
  title: string;
  /**
   * One or two short sentences that add to the headline and do not sum up the body. Emphasis marks
   * or HTML have no place here, as none of the entries use them.
   */
  description: string;
  /**
   * Names a kind of picture, not a file, from the same set that `image` in media/titles.ts uses.
   * Several articles may share a kind, as 3004 and 3005 do with `city`, so it cannot serve to
   * identify an article.
   */
  imageKind: ImageKind;
  /** Markdown. */
  body: string;
}

/**
 * The bodies are template literals, so their line breaks are part of the Markdown: a blank line
 * separates paragraphs, and the text has to start at the left margin, because an indent of four
 * spaces would turn a paragraph into a code block. A backtick or `${` in a text would have to be
 * escaped. Together the entries use bold, italics, a heading, both kinds of list, a quote and, in
 * 3001, a raw `<br>`, so whatever displays them must handle all of these. The array is one shared
 * object: copy it before sorting, or the order changes for all importers.
 */
export const articles: Article[] = [
  {
    id: '3001',
    category: 'football',
    title: 'Late goal settles the harbour derby',
    description: 'Eighty-nine minutes of rain, and then one touch.',
    imageKind: 'stadium',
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
    imageKind: 'mountains',
    body: `The sun reaches the ridge for less than a minute before cloud closes over it. Our crew slept at the hut and climbed in the dark.

On the **eleventh morning** the valley stayed clear. What you see in the opening of *The Long Light* is that one take, uncut.`,
  },
  {
    id: '3003',
    title: 'The island ferry returns to its winter route',
    description: 'Three crossings a day until the spring tides.',
    imageKind: 'sea',
    body: `From Monday the boat leaves at 07:10, 12:40 and 17:55. Islanders had asked for an earlier crossing for years.

> “The school run is on the water here,” the harbour master told us.`,
  },
  {
    id: '3004',
    title: 'Six new series for the dark months',
    description: 'From a lighthouse mystery to a kitchen that never closes.',
    imageKind: 'city',
    body: `Our autumn begins with *Signal Fires*, a mystery told over one night. After it come five more, each with all its episodes on the first day.

1. Signal Fires
2. The Night Kitchen
3. Salt Road
4. Two Left Hands
5. Underneath the Orchard
6. Far Station`,
  },
  {
    id: '3005',
    title: 'A new roof for the market, a new home for the swifts',
    description: 'The builders waited eleven weeks. The last chick left on Sunday.',
    imageKind: 'city',
    body: `The scaffold had stood since May when a surveyor heard the first nest. The council stopped the work, and the market traded under tarpaulin all summer.

There are now **forty-two boxes** under the new eaves. “We lost a season,” said the foreman, “and we got an audience.”`,
  },
  {
    id: '3011',
    category: 'football',
    title: 'Brannock City name a goalkeeper as captain',
    description: 'Ruel takes the armband, and keeps the penalties.',
    imageKind: 'ball',
    body: `“She shouts the most anyway,” said the coach. **Ada Ruel**, who has scored four penalties this season, leads the side out on Saturday.

She is the first goalkeeper to do so at Foundry Field in thirty-one years.`,
  },
  {
    id: '3012',
    category: 'football',
    title: 'The fog rule, explained',
    description: 'If both goals can be seen from the centre spot, you play. Who decides?',
    imageKind: 'forest',
    body: `The referee stands on the spot, looks at one goal, turns, and looks at the other. That is all.

1. Both seen: play.
2. One seen: wait twenty minutes.
3. None seen: go home, and take your scarf.

Lanternside have asked for a review. They lost the ball, and with it the match.`,
  },
  {
    id: '3013',
    category: 'football',
    title: 'Sallow Green will plant a tree for every goal',
    description: 'The first forty are in. The defence is said to be against it.',
    imageKind: 'forest',
    body: `The willows that gave the ground its name fell in the storm two winters ago. Supporters now plant a new one for **every goal, at either end**.

“It takes the sting out of a 3–4,” said the groundsman.`,
  },
  {
    id: '3021',
    category: 'fights',
    title: 'Venn makes weight with a haircut to spare',
    description: 'Ninety grams over at noon. The clippers came out at five past.',
    imageKind: 'ring',
    body: `Nobody laughed until the scale did. **Dario Venn** stepped off, sat down, and lost two years of hair in three minutes.

He meets **Ilya Strand** on Saturday, in the last bout of the evening.`,
  },
  {
    id: '3022',
    category: 'fights',
    title: 'Why southpaws are booked until spring',
    description: 'There are nine in the division, and forty-one who would rather not meet them.',
    imageKind: 'gloves',
    body: `“You spend twelve weeks learning to walk the other way,” says coach **Hedda Lorne**. Her gym has one left-handed sparring partner. He has stopped answering the phone.

The matchmakers now ask for a stance with every entry.`,
  },
  {
    id: '3023',
    category: 'fights',
    title: 'The cut man’s bag, unpacked',
    description: 'Swabs, ice, a photograph of his dog, and eleven seconds to work in.',
    imageKind: 'stage',
    body: `Between rounds there are sixty seconds. The coach needs thirty, the water ten, the stool nine.

What is left belongs to **Osk Tamber**, who has closed more than two thousand eyebrows and remembers “the rude ones”.`,
  },
  {
    id: '3031',
    category: 'basketball',
    title: 'The shot clock that ran on village time',
    description: 'Two seconds slow since 1998. Nobody at home ever complained.',
    imageKind: 'arena',
    body: `An engineer came to change a lamp and left with a mystery. The clock above the east basket has given the home side **two more seconds** for a quarter of a century.

The league will not replay the seasons. The clock has been retired, with honours.`,
  },
  {
    id: '3032',
    category: 'basketball',
    title: 'Mirela Tov has grown again',
    description: 'So has her range. Vardin’s nineteen-year-old on a summer of threes.',
    imageKind: 'hoop',
    body: `She measured herself against the kitchen door: two centimetres since June. Her coach measured something else. **Forty-four per cent** from deep, up from thirty-one.

“I stopped looking at the rim,” she says. “It was putting me off.”`,
  },
  {
    id: '3041',
    category: 'golf',
    title: 'The greenkeeper who knows every badger by name',
    description: 'There are six. One of them prefers the fourteenth.',
    imageKind: 'golf',
    body: `At five in the morning **Corin Ashby** walks the course with a rake, a torch and a bag of peanuts. The peanuts are an agreement.

Since spring there has been no digging on the greens. The fourteenth tee is another matter.`,
  },
  {
    id: '3042',
    category: 'golf',
    title: 'Thorsen’s 63, one putt at a time',
    description: 'Twenty-three putts, two of them from another postcode.',
    imageKind: 'green',
    body: `She asked her caddie for the line on the seventeenth. He said that he had none. She took it from there.

The 63 is the lowest score at Harrach Links since the dunes moved. **Ilka Thorsen** leads by four.`,
  },
];
