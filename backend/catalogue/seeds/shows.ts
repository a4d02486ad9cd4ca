/*
 * Lists the programmes that channels broadcast, each with a genre, a length, an image kind and a
 * few episodes. The objects are plain data, shared by the seeds that import them. `television.ts`
 * puts them in its channel line-ups, turns the episodes of some into on-demand videos, and links
 * the two by using the show object itself as a map key. A copy of a show would not be found there,
 * so pass these objects on as they are and don't change them.
 */
import type { Show } from '../builder/content';

/**
 * Turns positional arguments into a `Show`, which keeps the table below compact. Name and genre
 * are both strings, so the compiler won't notice if they are swapped. The length belongs to the
 * show: an episode has a title and a text but no minutes of its own.
 */
const show = (
  name: string,
  genre: string,
  minutes: number,
  scene: Show['scene'],
  episodes: Show['episodes'],
): Show => ({ name, genre, minutes, scene, episodes });

/**
 * Look shows up by key and display them by name, as the two can differ: `wildNorth` is "Wild and
 * Slow" and `quiz` is "Off by One". `satisfies` checks each entry yet keeps the exact keys, so a
 * misspelt `SHOWS.quizz` fails to compile. The lengths run from 15 to 120 minutes. The on-demand
 * version in `television.ts` is three minutes shorter, so a 15-minute "Pip and Moss" becomes a
 * 12-minute video, and a show needs more than three minutes to have any length left there.
 */
export const SHOWS = {
  firstHour: show('The First Hour', 'News', 60, 'news', [
    ['Morning edition', 'What happened overnight, and what it means before coffee.'],
    ['Ferries, fares and frost', 'The islands wake up to a new timetable.'],
    ['The budget, line by line', 'We read all nine hundred pages so that you can have breakfast.'],
  ]),
  bulletin: show('Bulletin', 'News', 30, 'news', [
    ['Headlines', 'The hour in thirty minutes.'],
    ['Headlines and weather', 'Rain in the west, arguments in the east.'],
  ]),
  longTable: show('The Long Table', 'Talk', 90, 'stage', [
    ['Who owns the tide?', 'A fisherman, a lawyer and a poet. The poet wins.'],
    ['Raised by grandparents', 'Five guests, one old photograph each.'],
    ['The last letterpress', 'What a town loses with its printer.'],
  ]),
  nightDesk: show('Night Desk', 'News', 60, 'city', [
    ['The story after the story', 'Reporters on what did not fit into the bulletin.'],
    ['Letters to the night', 'You write, we ring back.'],
  ]),
  harbourLives: show('Harbour Lives', 'Drama', 45, 'sea', [
    ['The new pilot', 'She knows the channel. The channel does not know her.'],
    ['A berth for two', 'Nils buys a boat with somebody else’s savings.'],
    ['Storm door', 'Everybody is stuck in the chandler’s, and so is the truth.'],
    ['Half tide', 'Ada says yes, then reads the small print.'],
  ]),
  wildNorth: show('Wild and Slow', 'Nature', 60, 'forest', [
    ['A year in one hedge', 'Twelve months, forty metres, nine hundred species.'],
    ['The patience of herons', 'Nothing happens for fifty minutes. Then it does.'],
    ['Under the ice', 'A lake holds its breath.'],
  ]),
  kitchenShift: show('Kitchen Shift', 'Food', 30, 'city', [
    ['Five onions', 'One ingredient, five cooks, no recipes.'],
    ['Grandmother rules', 'She is allowed to stop the clock.'],
    ['The soup semi-final', 'It comes down to the parsley.'],
  ]),
  quiz: show('Off by One', 'Quiz', 45, 'stage', [
    ['How many stairs?', 'Guess too high and you are out. Guess right and you are out, too.'],
    ['The teachers return', 'Last year’s champions meet a table of bus drivers.'],
  ]),
  pipAndMoss: show('Pip and Moss', 'Children', 15, 'forest', [
    ['The very small bridge', 'Pip builds it. Moss is bigger than he thinks.'],
    ['Where the wind sleeps', 'They take it a blanket.'],
    ['Seven red wellingtons', 'Who has three and a half pairs of feet?'],
    ['The quiet drum', 'It only plays when nobody is listening.'],
  ]),
  captainSprout: show('Captain Sprout', 'Children', 30, 'sea', [
    ['The bathtub sails at dawn', 'All aboard, and mind the soap.'],
    ['An island for lunch', 'It is made of bread.'],
  ]),
  matchRoom: show('The Match Room', 'Sport', 60, 'stadium', [
    ['Four goals and an apology', 'The round in moving pictures and honest words.'],
    ['Inside the offside line', 'An assistant referee explains. Twice.'],
  ]),
  courtside: show('Courtside', 'Sport', 60, 'arena', [
    ['The round in twelve baskets', 'And the one that came back out.'],
    ['What the coach drew', 'Five time-outs, read from the whiteboard.'],
  ]),
  coldWater: show('Cold Water', 'Sport', 45, 'sea', [
    ['Race day at Skerry Point', 'Forty boats and not one dry pair of gloves.'],
    ['The long swim home', 'Eleven kilometres, two jellyfish, one sandwich.'],
  ]),
  ringside: show('Ringside Tonight', 'Sport', 90, 'ring', [
    ['Amateur night', 'First bouts, first nerves, first corner speeches.'],
    ['The comeback card', 'Three retirements taken back in one evening.'],
  ]),
  sessions: show('Sessions at the Mill', 'Music', 60, 'stage', [
    ['Strings and steam', 'A quartet plays among the looms.'],
    ['The Lantern Choir', 'Sixty voices and one very patient dog.'],
    ['Brass before noon', 'The village band, unplugged by the weather.'],
  ]),
  lateCinema: show('Late Cinema', 'Film', 120, 'drama', [
    ['An Honest Forgery', 'The painting is false. The signature is hers.'],
    ['Low Season', 'A seaside hotel, and a guest who will not check out.'],
    ['Nine Winters at Station Vey', 'The reports kept coming. The man had left in March.'],
  ]),
  onTheRoad: show('Two Seats and a Map', 'Travel', 45, 'desert', [
    ['The road with no name', 'They give it one. The locals disagree.'],
    ['Over the pass', 'Second gear, first snow.'],
  ]),
} satisfies Record<string, Show>;
