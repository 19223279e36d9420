// Messages are answered on a phone. What is written stays there and can be scrolled; other lines are said aloud.

import { rect } from '../../../art/draw.ts';
import { drawing, drawUi, type PropName } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { area, component, group, picture, type Thing, window, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';

const EDGE = 14;
const HEAD = 62;

const phone = {
  ...drawing(
    () =>
      rect(0, 0, 160, 200, '#33264a', 34) +
      rect(10, 10, 140, 180, '#ece7f5', 26) +
      rect(10, 10, 140, 56, '#ffffff', 26) +
      rect(10, 40, 140, 30, '#ffffff'),
    () => ({ x: 0, y: 0, width: 160, height: 200 }),
  ),
  insets: { left: 50, right: 50, top: 80, bottom: 50 },
};

const field = {
  ...drawing(() => rect(0, 0, 80, 58, '#ffffff', 24)),
  insets: { left: 28, right: 28, top: 26, bottom: 26 },
};

/** His messages on the left, hers on the right, and the small word below hers that tells that it was read. */
type Kind = 'his' | 'hers' | 'herRead';

/** A bubble that stands for messages of one kind: `who` writes them. */
export const writes = (voice: VoiceName) => ({ at: [0, 0], who: '', voice }) as const;
export const DING = { ding: { sound: 'pop' } } as const;

function message(kind: Kind, width: number): Thing {
  const side = kind === 'his' ? -1 : 1;
  const place = { at: [(side * width) / 2 - side * EDGE, 0], anchor: [(side + 1) / 2, 1], hidden: true } as const;
  if (kind === 'herRead')
    return area([90, 26], place, {
      text: words('', { letters: 24, color: '#8d80a3' }, { at: [-side * 45, -13], size: [90, 30] }),
    });
  return picture(
    drawUi('messageBox'),
    { ...place, ...(kind === 'hers' && { tint: '#b5ee9c' }) },
    { text: words('', { letters: 30, overflow: 'growDown' }, { size: [width - 190, 40] }) },
  );
}

/** Where a message is typed before it is sent. */
const INPUT = { height: 58, gap: 10 } as const;

/** `messages` says which bubble writes which kind of message, and `types` who is seen to type it first. */
export function chat({
  title,
  at,
  size: [width, height],
  messages,
  types,
}: {
  readonly title: string;
  readonly at: readonly [number, number];
  readonly size: readonly [number, number];
  readonly messages: Readonly<Record<string, Kind>>;
  readonly types?: string;
}): Thing {
  const typing = types ? INPUT.height + INPUT.gap : 0;
  const room = [width - 2 * EDGE, height - HEAD - typing - 2 * EDGE] as const;
  return group(
    {
      phone: picture(phone, { size: [width, height] }),
      partner: words(title, { letters: 30 }, { at: [0, height / 2 - 40] }),
      chatView: window(
        room,
        { content: area([room[0], 0], { at: [0, room[1] / 2], anchor: [0.5, 1] }) },
        { at: [0, (typing - HEAD) / 2], has: [component('ScrollView', { vertical: true })] },
      ),
      ...(types && {
        [`${types}_input`]: area(
          [room[0] - 20, INPUT.height],
          { at: [0, -height / 2 + EDGE + INPUT.gap + INPUT.height / 2] },
          {
            field: picture(field, { size: [room[0] - 20, INPUT.height] }),
            text: words('', { letters: 26 }, { size: [room[0] - 50, 34] }),
          },
        ),
      }),
      ...Object.fromEntries(Object.entries(messages).map(([by, kind]) => [`${by}_message`, message(kind, room[0])])),
    },
    { at },
  );
}

const balloon = (colour: string) =>
  drawing(
    () => rect(0, 0, 250, 130, colour, 44),
    () => ({ x: 0, y: 0, width: 250, height: 130 }),
  );

/** The list shows over the place, and whoever writes there, what was asked and what was answered. */
export const chatView = (behind: Items, asked: PropName, answered: PropName) => ({
  at: [0, 0] as const,
  width: 750,
  of: {
    ...behind,
    his0: picture(balloon('#ffffff'), { at: [-215, 85] }),
    asked0: picture(asked, { at: [-215, 85], size: 104 }),
    hers0: picture(balloon('#b5ee9c'), { at: [-60, -75] }),
    answered0: picture(answered, { at: [-60, -75], size: 104 }),
  },
});
