import { getSplitView } from './splitView';

test.each([
  [812, 44, 499.2, 280.8, 240],
  [800, 0, 520, 292.5, 280],
])('the split view of %i points with an inset of %i', (frame, inset, width, height, statsWidth) => {
  expect(getSplitView(frame, inset)).toEqual({
    player: { width: expect.closeTo(width), height: expect.closeTo(height), marginLeft: inset },
    statsWidth,
  });
});
