/*
 * Checks from which share of slow frames a window is reported, with a threshold of 5 percent.
 */
import { createFrameCounter } from './frames'

function windowOf(gaps: number[]) {
  const frames = createFrameCounter()
  let at = 0
  // The first frame has none before it and is not counted, so the total equals the number of gaps.
  frames.frame(at)
  for (const gap of gaps) {
    at += gap
    frames.frame(at)
  }
  return frames.take(5)
}

const smooth = (count: number) => Array<number>(count).fill(16)

// 6 of 140 is about 4.29 percent and stays silent; 7 of 140 is exactly 5 and is reported.
test.each([
  ['no frame at all', [], undefined],
  ['6 slow of 140', [...smooth(134), ...Array(6).fill(20)], undefined],
  ['7 slow of 140', [...smooth(133), ...Array(7).fill(20)], { slow: 7, frozen: 0, share: 5 }],
  ['a gap of exactly 700 ms', [700], { slow: 1, frozen: 0, share: 100 }],
  ['a longer one', [701, 16, 16], { slow: 1, frozen: 1, share: 33.33 }],
])('reports of %s', (_, gaps, expected) => {
  expect(windowOf(gaps)).toEqual(
    expected && {
      slow_frame_count: expected.slow,
      frozen_frame_count: expected.frozen,
      total_frames: gaps.length,
      slow_frame_percentage: expected.share,
    },
  )
})
