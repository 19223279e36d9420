// The plan of a house, and in its bedroom a woman who is tied up like a rice dumpling. An axe frees
// her without a sound. What the rescuer misses most in the end hangs in the middle of the rope.

import { dot, line, path, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, cover, figure, group, picture } from '../../../workshop/kit/index.ts';
import { ropeRescueScene } from './ropeRescue.scene.ts';

/**
 * A shorthand property below, so the constant's name is the key itself. It marks what waits for
 * its cue, like the darkness of `new_11` or the ringing lamp of `new_12`.
 */
const hidden = true;
/**
 * x and y are the upper left corner, and y grows downwards inside a drawing, unlike in the scene.
 * The thickness of 8 has to be counted in where walls meet: the right wall starts at 552 and ends
 * at 560, just where the upper one ends (40 + 520).
 */
const wall = (x: number, y: number, w: number, h: number) => rect(x, y, w, h, '#ffffff');
/**
 * Shapes are joined as text and the later ones lie on top, so the blue ground comes first. The two
 * red lines cross in the room at the lower right, and the wall at x 400 parts it from the
 * villain's, as the line after the puzzle says. The wall at x 230 is in two pieces, which leaves a
 * doorway from 190 to 250. The size in the second function repeats that of the ground; change them
 * together.
 */
const plan = drawing(
  () =>
    rect(0, 0, 600, 432, '#3b6fc0') +
    wall(40, 40, 520, 8) +
    wall(40, 384, 520, 8) +
    wall(40, 40, 8, 352) +
    wall(552, 40, 8, 352) +
    wall(230, 40, 8, 150) +
    wall(230, 250, 8, 140) +
    wall(400, 200, 8, 190) +
    wall(238, 200, 200, 8) +
    rect(70, 70, 110, 70, '#8fd4ff', 8) +
    rect(80, 300, 70, 60, '#ffd54a', 30) +
    rect(280, 70, 90, 60, '#7fbf7a', 8) +
    rect(290, 270, 70, 80, '#f2a0b8', 8) +
    rect(440, 80, 90, 90, '#f5a45c', 45) +
    line('440,250 530,350', '#f2574f', 14) +
    line('530,250 440,350', '#f2574f', 14),
  () => ({ x: 0, y: 0, width: 600, height: 432 }),
);
/**
 * Seven level joints lie 28 apart, from y 50 to 218. The fourteen upright ones take their row from
 * `i % 7` and their x from two choices: odd or even gives 44 or 76, and the second seven add 40.
 * With i = 3 that is x 44, from y 134 up to 106. The uprights of the top row reach up to 22, and
 * the cap, which ends at 28, hides their ends because it is drawn last.
 */
const chimney = drawing(
  () =>
    rect(10, 20, 130, 220, '#a8574a') +
    repeat(7, i => line(`10,${50 + i * 28} 140,${50 + i * 28}`, '#7d3f38', 4)) +
    repeat(14, i =>
      line(
        `${(i % 2 ? 44 : 76) + (i > 6 ? 40 : 0)},${50 + (i % 7) * 28} ${(i % 2 ? 44 : 76) + (i > 6 ? 40 : 0)},${22 + (i % 7) * 28}`,
        '#7d3f38',
        4,
      ),
    ) +
    rect(0, 0, 150, 28, '#c98472', 6),
  () => ({ x: 0, y: 0, width: 150, height: 240 }),
);
/** One pulls at it, and the light goes out. */
const lightCord = drawing(
  () => rect(0, 0, 40, 26, '#ffffff', 6) + line('20,26 20,104', '#8a5a38', 5) + rect(11, 96, 18, 26, '#f2574f', 8),
  () => ({ x: 0, y: 0, width: 40, height: 122 }),
);
/** From the rope around her to the alarm over the door. */
const alarmWire = drawing(
  () => line('0,650 60,620 70,440 205,420 222,210 222,30 190,0', '#e0344a', 6),
  () => ({ x: 0, y: -3, width: 247, height: 656 }),
);
/**
 * The lamp over the door while the alarm is silent. `before_12` shows it and `new_12` has the
 * flashing one at the same x, so the two trade places when rope 12 is taken. The grey foot is
 * drawn after the dome and covers its lower edge from 58 to 64; its own lower edge, 58 + 16, gives
 * the height of 74.
 */
const darkLamp = drawing(
  () => path('M8 64V34C8 -2 72 -2 72 34V64Z', '#8c2f45') + rect(0, 58, 80, 16, '#cfc7d6', 5),
  () => ({ x: 0, y: 0, width: 80, height: 74 }),
);
/**
 * The crinkled wire ends at 40,70, where both branches begin, so that point stands in three lines
 * and has to be moved in all of them. The plug and the two buds come last, to cover the bare ends
 * of the wire.
 */
const earphones = drawing(
  () =>
    line('40,6 24,22 56,38 24,54 40,70', '#4a4a63', 6) +
    line('40,70 14,82 14,104', '#4a4a63', 5) +
    line('40,70 66,82 66,104', '#4a4a63', 5) +
    rect(34, 0, 12, 18, '#f2c94c', 3) +
    dot(14, 108, 12, '#e0344a') +
    dot(66, 108, 12, '#e0344a'),
  () => ({ x: 0, y: 0, width: 80, height: 120 }),
);
/**
 * Five strands side by side in a box of 80 by 108. Its width leaves hardly any room: more strands,
 * a wider step or a thicker line would need a wider box.
 */
const longNoodles = drawing(
  () =>
    repeat(5, i => {
      // Gives 14, 27, 40, 53 and 66. The bends swing 8 to either side and half the thick line is
      // 5.5, so the drawing reaches from 0.5 to 79.5.
      const x = 14 + i * 13;
      // The lower ends alternate between y 92 and 102, so that the noodles don't look cut off
      // straight.
      const strand = `${x},4 ${x - 8},26 ${x + 8},50 ${x - 8},74 ${x + 6},${92 + (i % 2) * 10}`;
      // The same strand twice: the dark line of 11 first, then the light one of 7 upon it, which
      // leaves a rim of 2 on each side. The other way round the light one would be covered.
      return line(strand, '#c98f2e', 11) + line(strand, '#ffdf8a', 7);
    }),
  () => ({ x: 0, y: 0, width: 80, height: 108 }),
);
/**
 * Spread into the rescuer at the rope, on the roof and in the cell, so that he stays the same man
 * in all three. He has no hair of his own because the wig is a separate thing that can be given
 * away as rope 4, and no shoes because he says on the roof that he took them off.
 */
const hero = { wears: 'hoodie', color: 'green', hair: 'none', shoes: 'none' } as const;
/**
 * He has no wig slot here, unlike on the roof: `his` names `ropei4`, so the wig on his head is the
 * rope itself. His `pull` at the win goes with the woman's `hang` at the same cue. `at_win3`
 * repeats the covered, shy look of `animation2` for the line in which he says where his hair went.
 */
const man = person('man', {
  ...hero,
  pose: 'crouch',
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    animation2: { motion: 'coverEars', mood: 'shy' },
    at_win: { motion: 'pull', mood: 'joy' },
    at_win3: { motion: 'coverEars', mood: 'shy' },
  },
});

/**
 * Numbers tie the parts together. Rope 9 is `behind` step 20 and rope 10 behind step 21, and names
 * such as `before_21` or `new_12` follow the same ids. The longest chain is bed, chest, chain: the
 * chest waits behind `chuang`, and the axe opens it at the very spot of rope 9. The axe `returns`,
 * because step 21 needs it too. That step also ends `ropei12`, so the trap goes once she is cut
 * loose. In the cell he wears the wig as `before_4`, which depends on whether rope 4 was given.
 */
export default ropeRescueScene({
  id: 29241,
  name: '拼好图再救人',
  title: '拼好图纸，凑根绳子救人',
  set: { doubleTapSeconds: 0.5 },
  levelType: '动脑',
  sounds: {
    once_rope: { sound: 'swipe' },
    alarm: { sound: 'alarm' },
    once_20: { sound: 'chop' },
    once_21: { sound: 'chop' },
  },
  loses: { at: 1, back: 'mistake', seconds: 210, lateToo: true },
  bubbles: {
    nan_talk: { at: [-40, 262] },
    nv_talk: { at: [90, -270], tail: 'right' },
    huai_talk: { at: [255, 95], who: ['after_lose', 'before_lose'], tail: 'right', mood: 'angry' },
    way_talk: { at: [-40, 130] },
    end_talk: { at: [140, 30], who: 'she', tail: 'right' },
  },
  lines: {
    start: ['', '房子图纸撕成了十二块，拼上'],
    '1': ['', '她在打叉的那间，坏人在隔壁'],
    way: ['way_talk', '我从烟囱下去，鞋都脱了'],
    rope: ['nan_talk', '就带了个钩子，绳子你们凑'],
    more: ['nan_talk', '还差一截，接着凑'],
    late: ['huai_talk', '天亮了，你们还在绑绳子'],
    lose: ['huai_talk', '谁，谁动我的东西'],
    lose2: ['end_talk', '说了坏人在隔壁，现在排我后面'],
    win: ['nan_talk', '够长了，上来吧'],
    win2: ['nv_talk', '谢谢你，光头哥'],
    win3: ['nan_talk', '我有头发，给你当绳子了'],
  },
  vain: {
    nan: { futou: ['nan_talk', '这个别扔上来，危险'] },
    futou: ['nan_talk', '别乱砍，坏人在隔壁打呼噜'],
    brought: ['nan_talk', '给我，你打的结我不放心'],
  },
  his: 'ropei4',
  climbs: 'win',
  man,
  plan: { what: plan, room: backdrop('room', 'evening') },
  way: {
    roofs: picture(backdrop('rooftop', 'night')),
    chimney: picture(chimney, { at: [190, -245], size: [170, 270] }),
    sneaks: figure(
      person('man', {
        ...hero,
        slots: { wig: { icon: 'draw:wig', at: 'head', size: 190, dy: 124 } },
        acts: { animation: { motion: 'sneak', mood: 'smug' } },
      }),
      { at: [-50, -350], scale: 0.85 },
    ),
  },
  ropes: {
    2: { name: '耳机线', what: earphones, at: [-140, 27], size: 110, says: '还有歌听，抓紧' },
    3: {
      name: '长裙',
      what: 'icon:dress',
      at: [-285, -60],
      size: 110,
      behind: 'guizi',
      opens: '点击柜子',
      says: '坏人衣柜里怎么有这个',
    },
    4: { name: '假发', what: 'wig', at: [-60, 250], size: 80, says: '别看我，快绑' },
    5: { name: '海带', what: 'kelp', at: [320, -330], size: 96, says: '有点滑，还有点咸' },
    6: { name: '被子', what: 'quilt', at: [-240, -400], size: 130, says: '还热着，我都想躺下了' },
    7: { name: '领带', what: 'icon:necktie', at: [-60, 43], size: 84, says: '平时净勒脖子，今天将功补过' },
    8: {
      name: '面条',
      what: longNoodles,
      at: [310, -585],
      size: 96,
      behind: 'lajitong',
      opens: '点击垃圾桶',
      says: '昨天的，更有劲道',
    },
    9: {
      name: '金链子',
      what: 'necklace',
      at: [-230, -590],
      size: 92,
      behind: 20,
      opens: '双击床，|拖动斧头到箱子',
      says: '发财了，先救人',
    },
    10: {
      name: '粗绳子',
      what: 'rope',
      at: [-50, -590],
      size: 92,
      behind: 21,
      opens: '拖动斧头到女人身上的绳子',
      says: '早说嘛，这儿就有绳子',
    },
    11: { name: '灯绳', what: lightCord, at: [165, 10], size: 120, trap: true, says: '谁把灯关了' },
    12: { name: '连着警报的绳子', what: 'rope', at: [75, -478], size: 100, trap: true, says: '这根怎么还会叫' },
  },
  openers: {
    guizi: {
      by: 'tap',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [-285, -195],
      size: 238,
    },
    chuang: { by: 'double', was: 'bed', stands: [-235, -500], size: 260, stays: true },
    lajitong: { by: 'tap', was: 'bin', stands: [215, -640], size: 108, front: true, stays: true },
  },
  tools: { futou: { what: 'icon:axe', at: [320, -470], size: 96 } },
  steps: [
    {
      id: 20,
      extra: true,
      takes: 'futou',
      returns: true,
      at: [-230, -590],
      size: 120,
      was: 'chest',
      now: drawProp('chest', { open: 1, inside: [] }),
      behind: 'chuang',
      says: ['nan_talk', '轻点，坏人在隔壁打呼噜'],
    },
    {
      id: 21,
      extra: true,
      takes: 'futou',
      returns: true,
      onto: 'nvshengziTouch',
      ends: 'ropei12',
      says: ['nv_talk', '勒了我三天，像个粽子'],
    },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    new_11: cover({ opacity: 150, hidden }),
    doorway: picture(
      drawing(
        () => rect(0, 0, 180, 330, '#2e2440', 8),
        () => ({ x: 0, y: 0, width: 180, height: 330 }),
      ),
      { at: [265, -35] },
    ),
    after_lose: figure(person('boss', { wears: 'pyjamas', mood: 'angry', acts: { animation: 'angry' } }), {
      at: [265, -198],
      scale: 0.52,
      hidden,
    }),
    before_lose: picture('door', { stands: [265, -200], size: 180 }),
    before_21: picture(alarmWire, { at: [233, -154] }),
    before_12: picture(darkLamp, { at: [265, 157], size: 50 }),
    new_12: group(
      {
        lamp: picture('icon:police-car-light', { at: [265, 170], size: 70 }),
        horn: picture('icon:loudspeaker', { at: [165, 170], size: 80 }),
      },
      { hidden },
    ),
    nv: figure(
      person('woman', {
        wears: 'sundress',
        color: 'pink',
        hair: 'ponytail',
        mood: 'worried',
        acts: {
          at_21: { motion: 'happy', mood: 'joy' },
          at_win: { pose: 'hang', motion: 'idle', mood: 'joy' },
          at_win2: { pose: 'hang', motion: 'idle', mood: 'happy' },
        },
      }),
      { at: [75, -630], scale: 0.62 },
    ),
    nvshengziTouch: area([150, 150], { at: [75, -478] }),
  },
  pages: {
    lose2: {
      cell: picture(backdrop('room', 'night')),
      he: figure(
        person('man', {
          ...hero,
          pose: 'tied',
          mood: 'cry',
          slots: { before_4: { icon: 'draw:wig', at: 'head', size: 190, dy: 124 } },
        }),
        { at: [-130, -330], scale: 0.8 },
      ),
      she: figure(
        person('woman', { wears: 'sundress', color: 'pink', hair: 'ponytail', pose: 'tied', mood: 'bored' }),
        { at: [140, -330], scale: 0.8 },
      ),
    },
  },
});
