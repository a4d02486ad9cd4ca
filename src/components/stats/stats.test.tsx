/*
 * Tests the label lookup through a context wrapper, and the widgets through what they render:
 * clock text, row colours, press results and font sizes.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { LabelsContext } from '@/components/contexts/LabelsContext';
import { PlayByPlay, PlayByPlayList, Table, type TableField, TextHighlightList } from '.';
import { useLabels } from './useLabels';

test('a label is filled from the host, and a missing or empty one shows its key', async () => {
  // The repeated placeholder shows that only its first occurrence is filled. The empty text must
  // count as missing.
  const labels = { basketballPeriod: 'Q{{n}} {{n}}', halftimePeriod: '' };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <LabelsContext value={{ labels, activeLocale: '' }}>{children}</LabelsContext>
  );
  // The key 'all' has parameters but no text, so it must still come back as the bare key.
  const params = { basketballPeriod: { n: 3 }, all: { n: 3 } };
  const { result } = await renderHook(
    () => useLabels(['basketballPeriod', 'halftimePeriod', 'all'], params),
    { wrapper },
  );

  expect(result.current).toMatchObject({
    basketballPeriod: { value: 'Q3 {{n}}', raw: 'Q{{n}} {{n}}', hasTranslation: true },
    halftimePeriod: { value: 'halftimePeriod', raw: 'halftimePeriod', hasTranslation: false },
    all: { value: 'all', hasTranslation: false },
  });
});

// Tenths show only when there are some: 692.4 is 11 × 60 + 32.4. The last row expects rounding to
// carry into the minutes, giving 01:00 and not 00:60.
test.each([
  [0, '00:00'],
  [75, '01:15'],
  [45.3, '00:45.3'],
  [692.4, '11:32.4'],
  [59.999, '01:00'],
])('a play at %d seconds reads %s', async (timeStamp, clock) => {
  await render(<PlayByPlay period="Q1" timeStamp={timeStamp} />);

  expect(screen.getByText(`Q1 ${clock}`)).toBeVisible();
  // Without a press handler the play must not be offered as a button.
  expect(screen.queryByRole('button')).toBeNull();
});

test('lists start with the even colour and report the pressed row', async () => {
  const onPress = jest.fn();
  const list = { onPress, evenColor: 'red', oddColor: 'blue' };
  await render(
    <>
      <PlayByPlayList {...list} events={[{ timeStamp: 10 }, { timeStamp: 20 }]} />
      <TextHighlightList
        {...list}
        highlights={['a', 'b'].map(id => ({ id, logo: '', header: id, text: id }))}
      />
    </>,
  );

  // The rows of both lists are counted together. The first list has two rows, so the second starts
  // at index 2, which is even again.
  for (const [index, row] of screen.getAllByRole('button').entries()) {
    expect(row).toHaveStyle({ backgroundColor: index % 2 ? 'blue' : 'red' });
    await fireEvent.press(row);
  }
  // A play reports its time stamp, and a highlight its id.
  expect(onPress.mock.calls).toEqual([[10], [20], ['a'], ['b']]);
});

test('a table uses the renderers of its fields and scales only its rows', async () => {
  // The 0 checks that a falsy value is still drawn as text.
  const item = { name: 'Ada', points: 0 };
  const fields: TableField<typeof item>[] = [
    { key: 'points', label: 'Points' },
    {
      key: 'name',
      label: 'Name',
      renderer: ({ name }, renderText) => renderText(`${name}!`),
      headerRenderer: (label, renderText) => renderText(`${label}?`),
    },
  ];
  await render(<Table items={[item]} fields={fields} showHeaders fontSizeMultiplier={1.5} />);
  // The list measures its rows in the next frame.
  await act(() => new Promise(requestAnimationFrame));

  // Headers stay at 14 despite the multiplier, while row text becomes 14 × 1.5 = 21.
  for (const text of ['Points', 'Name?'])
    expect(screen.getByText(text)).toHaveStyle({ fontSize: 14 });
  for (const text of ['0', 'Ada!']) expect(screen.getByText(text)).toHaveStyle({ fontSize: 21 });
});
