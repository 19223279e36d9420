// An airport's scanner shows only what is hard: of the teddy its buttons and the key in it, of the dumplings the lucky coin, of
// the fish its bones; but then they are all that is left of it. Behind the largest suitcase crouches who has eaten the rest.

import { dot, line, oval, pair, rect, repeat, scatter, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person, type Svg } from '../../../art/index.ts';
import { type Art, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * The bright tone of the scanner, for the telling details: ribs, seeds, coin rims, key. It is
 * spliced into quoted SVG attributes such as stroke="…", so it must stay a plain colour with no
 * double quotes in it.
 */
const GLOW = '#7fe3f5';
const DEEP = '#2fa5c9';
/** The scanner's view of a thing, 100 × 100. */
const shadow = (svg: Svg): Art =>
  drawing(
    () => svg,
    () => ({ x: 0, y: 0, width: 100, height: 100 }),
  );
/**
 * The six ribs stand 9 apart, from x 22 to x 67, and shorten toward the head: the first runs from
 * y 34 to 66, the last from 39 to 61. The eye comes after the head, which would otherwise cover
 * it. Colours are parameters because the fish needs the same skeleton twice, once in scanner tones
 * for its hollow and once in pale flesh tones for `full`.
 */
const fishbone = (bone: string, head: string) =>
  shadow(
    line('12,50,0 78,50,0', bone, 6) +
      repeat(6, i =>
        line(
          [
            [22 + i * 9, 34 + i],
            [22 + i * 9, 66 - i],
          ],
          bone,
          4,
        ),
      ) +
      shape('74,34,0.4 96,50 74,66,0.4', head) +
      dot(84, 47, 3, bone) +
      line('12,50,0 2,36,0', bone, 5) +
      line('12,50,0 2,64,0', bone, 5),
  );
/**
 * The keys are the names that `scan` accepts for its `seen`, so a renamed shadow must be renamed
 * in its card too. Later shapes cover earlier ones, hence the bodies in DEEP come before the
 * details in GLOW. Turned details go round the middle of what they belong to: the gear teeth of
 * the clock turn about 42 48, the centre of their ring, and not about the clock's own centre at 50
 * 54.
 */
const SHADOWS = {
  umbrella: shadow(
    repeat(8, i => `<g transform="rotate(${i * 45} 50 50)">${rect(48, 6, 4, 44, GLOW, 2)}</g>`) + dot(50, 50, 7, DEEP),
  ),
  melon: shadow(
    repeat(10, i => `<g transform="rotate(${i * 36} 50 50)">${oval(50, 16, 5, 9, GLOW)}</g>`) +
      repeat(5, i => `<g transform="rotate(${i * 72} 50 50)">${oval(50, 36, 4, 7, GLOW)}</g>`),
  ),
  suona: shadow(
    shape('44,6,0 56,6,0 58,56,0 84,94,0 16,94,0 42,56,0', DEEP) +
      scatter('50,20,4 50,34,4 50,48,4', ([x, y, r]) => dot(x!, y!, r!, GLOW)),
  ),
  fish: fishbone(GLOW, DEEP),
  bear: shadow(
    pair(s => dot(50 + s * 17, 20, 9, DEEP) + dot(50 + s * 17 - 3, 20, 2, GLOW) + dot(50 + s * 17 + 3, 20, 2, GLOW)) +
      dot(50, 56, 12, 'none', `stroke="${GLOW}" stroke-width="6"`) +
      rect(47, 68, 6, 28, GLOW) +
      rect(53, 80, 10, 5, GLOW) +
      rect(53, 89, 10, 5, GLOW),
  ),
  pin: shadow(dot(50, 50, 36, DEEP) + dot(50, 50, 13, GLOW)),
  dumplings: shadow(
    dot(50, 50, 30, DEEP, `stroke="${GLOW}" stroke-width="5"`) +
      rect(40, 40, 20, 20, '#10394e', 0, `stroke="${GLOW}" stroke-width="4"`),
  ),
  brush: shadow(rect(44, 6, 12, 88, DEEP, 6) + repeat(6, i => rect(56, 10 + i * 5, 12, 3, GLOW))),
  pan: shadow(
    dot(40, 60, 34, DEEP) +
      line('62,38,0 92,8,0', DEEP, 12) +
      dot(40, 60, 24, 'none', `stroke="${GLOW}" stroke-width="3"`),
  ),
  skate: shadow(
    repeat(4, i => dot(48, 18 + i * 13, 4, DEEP) + dot(62, 18 + i * 13, 4, DEEP)) +
      rect(12, 84, 80, 8, GLOW, 4) +
      rect(30, 72, 7, 14, GLOW) +
      rect(72, 72, 7, 14, GLOW),
  ),
  clock: shadow(
    dot(50, 54, 38, DEEP) +
      repeat(8, i => `<g transform="rotate(${i * 45} 42 48)">${rect(39, 28, 6, 10, GLOW)}</g>`) +
      dot(42, 48, 12, 'none', `stroke="${GLOW}" stroke-width="5"`) +
      dot(66, 70, 8, 'none', `stroke="${GLOW}" stroke-width="5"`) +
      pair(s => dot(50 + s * 26, 14, 9, DEEP)),
  ),
};
/** One can look through its glass. */
const mask = (frame: string, tube: string, glass = 'none') =>
  shadow(
    line('88,58 94,44 94,6', tube, 7) +
      pair(s => rect(50 + s * 21 - 19, 28, 38, 36, glass, 15, `stroke="${frame}" stroke-width="7"`)) +
      rect(42, 60, 16, 12, frame, 5),
  );
/** Who crouches there looks like luggage. */
const luggage = shadow(dot(50, 30, 27, '#154a61') + rect(12, 50, 76, 46, '#154a61', 22));
/**
 * These sit 21 to either side of the middle, as the frames in `mask` do, and the scene puts them
 * at [-238, -62], the very spot of card 12. Its hollow has no glass filled in, so the eyes look
 * out through the frames. Move one and the other has to follow.
 */
const eyes = shadow(pair(s => dot(50 + s * 21, 50, 8, GLOW)));

/**
 * Builds one card. A string for `seen` is looked up in SHADOWS, while a ready drawing is taken as
 * it is, which the goggles need because theirs comes from `mask`. The const type parameter keeps
 * each id a literal, 5 rather than number. Cards that also need a `full` picture spread the result
 * and add it, as the fish and the goggles do.
 */
const scan = <const Id extends number>(
  id: Id,
  name: string,
  icon: Art | PropName,
  seen: keyof typeof SHADOWS | Art,
  at: readonly [number, number],
  where: string,
  lifted: string,
  size = 92,
) => ({
  id,
  name,
  icon,
  empty: typeof seen === 'string' ? SHADOWS[seen] : seen,
  at,
  size,
  lifted,
  tip: toDrag(name, where),
});

/**
 * Each row is x, y, width, height. The cards are not tied to these numbers: 1 to 3 are spread 103
 * apart around x -182 and 4 to 6 around x 182, the middles of the first two cases, so a case that
 * moves must take its cards' coordinates along. The wide third case holds 7 to 10 to the right and
 * leaves its left end to the crouching shape and the goggles.
 */
const CASES = [
  [-182, 168, 330, 214],
  [182, 168, 330, 214],
  [-92, -96, 510, 260],
  [272, -96, 180, 260],
] as const;
/**
 * The handle is drawn first and reaches down to y 30, while the body starts at 20 and hides its
 * lower end. The body is therefore 20 shorter than the height asked for: 330 × 214 gives a body of
 * 330 × 194. The box is 4 wider on each side to leave room for the outline, half of which lies
 * outside the body.
 */
const suitcase = (width: number, height: number) =>
  drawing(
    () =>
      rect(width / 2 - 40, 0, 80, 30, 'none', 10, 'stroke="#5fb8d6" stroke-width="9"') +
      rect(0, 20, width, height - 20, '#10394e', 26, 'stroke="#5fb8d6" stroke-width="6"'),
    () => ({ x: -4, y: -4, width: width + 8, height: height + 8 }),
  );

/**
 * The numbers in `vain` are card ids: place11 with item5 is the teddy on the clock's shadow, so
 * renumbering cards means renaming these keys. Lines name a bubble, and the bubble's `who` names a
 * figure in `behind`: officer leads to officerSk, sister to girl. The boy starts hidden.
 */
export default placing({
  id: 24558,
  name: '安检机照出啥',
  title: '认出箱子里的影子',
  loses: { seconds: 60 },
  set: { isRandomList: true, deductTime: 5 },
  levelType: '动脑',
  view: { at: [0, -85], width: 740 },
  unsolved: true,
  cardVoice: 'girl',
  bubbles: {
    officer: { at: [65, -278], who: 'officerSk' },
    sister: { at: [245, -290], who: 'girl', tail: 'right' },
  },
  lines: {
    start: ['officer', '机器只吃硬的，我只吃软的'],
    late: ['officer', '登机口关了，箱子先住这'],
    win: ['officer', '机器都关了，鱼咋还是骨头'],
    win2: ['sister', '弟弟说他不占座，就占点吃的'],
  },
  vain: {
    place11: { item5: ['officer', '你家熊上发条呀'] },
    place12: { item5: ['officer', '熊不戴眼镜'] },
    brought: ['officer', '骨头对不上，肉再多也没用'],
  },
  behind: {
    gate: picture(backdrop('office', 'night')),
    after_win2: figure(person('boy', { mood: 'joy', slots: { cheeks: { look: 'puffyCheeks' } } }), {
      at: [-165, 196],
      scale: 0.5,
      hidden: true,
    }),
    screen: picture(
      drawing(
        () => rect(0, 0, 744, 560, '#3c4a5c', 20) + rect(12, 12, 720, 536, '#0a2231', 12),
        () => ({ x: 0, y: 0, width: 744, height: 560 }),
      ),
      { at: [0, 26] },
    ),
    cases: group(
      Object.fromEntries(
        CASES.map(([x, y, width, height], i) => [`case${i}`, picture(suitcase(width, height), { at: [x, y] })]),
      ),
    ),
    before_win2: group({
      luggage: picture(luggage, { at: [-238, -100], size: 190 }),
      eyes: picture(eyes, {
        at: [-238, -62],
        size: 96,
        has: [component('NodeAnimation', { motion: 'fade', size: 100, seconds: 2.4 })],
      }),
    }),
    officerSk: figure(person('policeman', { mood: 'sleepy', acts: { at_win: { motion: 'still', mood: 'shocked' } } }), {
      at: [60, -590],
      scale: 0.58,
    }),
    girl: figure(
      person('schoolgirl', {
        acts: { at_win: { motion: 'still', mood: 'scared' }, at_win2: { motion: 'still', mood: 'shy' } },
      }),
      { at: [240, -560], scale: 0.68 },
    ),
  },
  cards: [
    scan(1, '雨伞', 'icon:umbrella', 'umbrella', [-285, 156], '八根骨头的影子', '别转我，我头晕'),
    scan(2, '西瓜', 'icon:watermelon', 'melon', [-182, 156], '全是籽的影子', '说好一整个，谁咬的'),
    scan(3, '唢呐', 'suona', 'suona', [-79, 156], '带孔的喇叭', '过个安检，要不要吹一段'),
    {
      ...scan(4, '鱼', 'icon:fish', 'fish', [79, 156], '鱼骨头', '我今天没化妆，别拍'),
      full: fishbone('#fffaf0', '#7fb2e0'),
    },
    scan(5, '玩具熊', 'icon:teddy-bear', 'bear', [182, 156], '钥匙和两颗扣子', '我一身棉花，怕啥机器'),
    scan(6, '擀面杖', 'rollingPin', 'pin', [285, 156], '带个小圆的圆', '我站着呢，就剩个头'),
    scan(7, '饺子', 'dumplings', 'dumplings', [-72, -46], '方孔铜钱', '谁硌了牙，谁有福气'),
    scan(8, '牙刷', 'icon:toothbrush', 'brush', [40, -46], '长条带毛的影子', '谁刚用过我，一股鱼味'),
    scan(9, '平底锅', 'pan', 'pan', [-72, -156], '带把的圆', '我和球拍长得像，老被认错'),
    scan(10, '溜冰鞋', 'icon:ice-skate', 'skate', [40, -156], '冰刀', '去海边滑冰，她是认真的'),
    scan(11, '闹钟', 'icon:alarm-clock', 'clock', [272, -106], '长耳朵的齿轮', '我可没响，是我心跳', 124),
    {
      ...scan(
        12,
        '潜水镜',
        mask('#ff8a2e', '#e0303f', '#bfeaff'),
        mask(GLOW, DEEP),
        [-238, -62],
        '两个圆框的影子',
        '还没下水，咋起雾了',
        116,
      ),
      full: mask('#ff8a2e', '#e0303f'),
    },
  ],
});
