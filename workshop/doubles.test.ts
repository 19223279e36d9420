import { expect, test } from 'vitest';
import { withoutDoubles } from './doubles.ts';
import { backdrop } from './kit/art.ts';
import { group, picture, type Thing } from './kit/scene.ts';

const addressOf = (thing: unknown) => (thing as Thing).art?.shared;

test.each([
  ['a sofa of its own', picture('sofa'), 'places/livingRoom-sofa_day'],
  ['one that lies deeper', group({ sofa: picture('sofa', { hidden: true }) }), 'places/livingRoom-sofa_day'],
  ['one on a card', picture('sofa', { size: 92 }), 'places/livingRoom_day'],
  ['a throne, which no living room has', picture('throne'), 'places/livingRoom_day'],
])('a living room beside %s', (_, thing, address) => {
  expect(addressOf(withoutDoubles({ room: picture(backdrop('livingRoom')), thing }).room)).toBe(address);
});

test('a sofa in another picture changes nothing here', () => {
  const scenes = withoutDoubles({
    one: group({ room: picture(backdrop('livingRoom')) }),
    two: group({ sofa: picture('sofa') }),
  });
  expect(addressOf((scenes.one as unknown as Thing<{ room: Thing }>).parts!.room)).toBe('places/livingRoom_day');
});
