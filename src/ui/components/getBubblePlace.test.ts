import { getBubblePlace, type Placement } from '@/ui/components/getBubblePlace';

const window = { width: 360, height: 800 };
const bubble = { width: 200, height: 100 };

test.each<[Placement, [x: number, y: number], { left: number; top: number; arrowOffset: number }]>([
  ['bottom', [160, 400], { left: 80, top: 448, arrowOffset: 93 }],
  ['top', [160, 400], { left: 80, top: 292, arrowOffset: 93 }],
  ['left', [300, 400], { left: 92, top: 370, arrowOffset: 43 }],
  ['right', [20, 400], { left: 68, top: 370, arrowOffset: 43 }],
  ['top', [320, 20], { left: 152, top: 8, arrowOffset: 178 }],
  ['right', [0, 780], { left: 48, top: 692, arrowOffset: 78 }],
])('%s of a control at %j', (placement, [x, y], place) => {
  const anchor = { x, y, width: 40, height: 40 };
  expect(getBubblePlace(placement, anchor, bubble, window)).toEqual(place);
});

test('a bubble wider than the window starts at its margin', () => {
  const anchor = { x: 300, y: 0, width: 40, height: 40 };
  const wide = { width: 350, height: 100 };
  expect(getBubblePlace('bottom', anchor, wide, window).left).toBe(8);
});
