// The lift says that they are too heavy, so the whole family skips, the fish and the spider included. It was the school bag.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const skips = { motion: 'hop', mood: 'joy' } as const;
/** From one hand down under the feet and up to the other. */
const ropeAs = (thick: number) =>
  drawing(
    () => {
      const points = Array.from({ length: 13 }, (_, i) => {
        const angle = (Math.PI * i) / 12;
        return `${Math.round(100 - Math.cos(angle) * 88)},${Math.round(26 + Math.sin(angle) * 180)}`;
      });
      return (
        line(points.join(' '), '#ff8a3d', thick) + rect(4, 0, 16, 44, '#3d6fd9', 7) + rect(180, 0, 16, 44, '#3d6fd9', 7)
      );
    },
    () => ({ x: 0, y: 0, width: 200, height: 212 }),
  );
const turning = ropeAs(9);
/** The rope of somebody who stands there, so large. */
const ropeOf = (x: number, feet: number, scale: number) =>
  picture(turning, { at: [x, feet + scale * 220], size: [scale * 400, scale * 440], hidden: true });
/** The rope under things that skip without legs. */
const ropeAt = (x: number, y: number, size = 110) =>
  picture(turning, { at: [x, y], size: [size * 1.25, size], hidden: true });

/** Heavy before the step, and slim after it. */
const slims = (id: number, wear: 'casual' | 'pyjamas' | 'cardigan', color: 'pink' | 'sky' | 'green' | 'brown') => ({
  [`before_${id}`]: { body: 'round' } as const,
  [`old_${id}`]: { wear, color, build: 'round' } as const,
  [`after_${id}`]: { body: 'normal', ...hidden } as const,
  [`new_${id}`]: { wear, color, ...hidden } as const,
});

const WINDOW = { at: [180, 165], size: [170, 190] } as const;

export default eventScene({
  id: 25739,
  name: '全家都得跳绳',
  title: '让全家都跳绳',
  loses: { at: 'end', seconds: 150 },
  levelType: '动脑',
  view: { at: [0, -135], width: 740 },
  bubbles: {
    erzi_talk: { at: [255, -375], tail: 'right' },
    mama_talk: { at: [-175, -95] },
    nvhai_talk: { at: [25, 140] },
    baba_talk: { at: [-255, 135] },
    shifu_talk: { at: [170, 240], tail: 'right' },
    yu_talk: { at: [240, -140], tail: 'right', voice: 'boy', mood: 'happy' },
    gou_talk: { at: [60, -260], voice: 'boy', mood: 'happy' },
    zhizhu_talk: { at: [40, 235], voice: 'girl', mood: 'happy' },
    laoshu_talk: { at: [-290, -240], voice: 'boy', mood: 'happy' },
    taiye_talk: { at: [-95, 245], voice: 'oldMan' },
  },
  lines: {
    skipping: ['laoshu_talk', '我跳着呢，给别人吧'],
    start: ['erzi_talk', '电梯说我家超载，全家都得跳绳'],
    wish_4: ['mama_talk', '家里还有一位，八年没下过地'],
    wish_6: ['mama_talk', '抽屉那只蟑螂，我可脱鞋了'],
    wish_7: ['erzi_talk', '有人跳一天都不喘，也叫上他'],
    wish_9: ['mama_talk', '你舅舅说去趟厕所，去了一上午'],
    wish_10: ['mama_talk', '你爸嫌屋里闷，出去透气了'],
    not_6: ['mama_talk', '一窝呢，一只拖鞋拍不过来'],
    not_8: ['nvhai_talk', '没看我忙着吗，手机里跳着呢'],
    not_11: ['laoshu_talk', '卡住了，床底那铁家伙能砸大点'],
    lose: ['', '叮，超载，蟑螂一家也上来了'],
    late: ['', '叮，电梯下班，请走楼梯'],
    win: ['', '叮，不超载了，请进'],
    win2: ['', '叮，超载，请放下书包'],
  },
  steps: [
    { id: 1, tips: '拖动跳绳给妈妈', says: ['mama_talk', '跳完正好拖地，不用热身'] },
    { id: 2, tips: '拖动跳绳给鱼', says: ['yu_talk', '跳一下，忘一下，重新数'] },
    { id: 3, tips: '拖动跳绳给狗', says: ['gou_talk', '四条腿跳，算两个'] },
    { id: 4, tips: '拖动跳绳给墙上的太爷爷', says: ['taiye_talk', '挂墙上八年，腿麻了'] },
    { id: 5, tips: '拖动跳绳给蜘蛛', says: ['zhizhu_talk', '我自己织的绳，比你们的好'] },
    { id: 6, tips: '点击打开抽屉，|拖动妈妈的拖鞋给蟑螂', says: ['mama_talk', '回你自己家跳去'] },
    { id: 7, tips: '点击打开电脑，|拖动跳绳给电脑', says: ['erzi_talk', '屏幕里的教练，也算家里人'] },
    { id: 8, tips: '左滑女孩的手机，|拖动跳绳给女孩', says: ['nvhai_talk', '原来腿还能这么用'] },
    { id: 9, tips: '左滑打开左边的门，|拖动跳绳给舅舅', says: ['baba_talk', '躲厕所都能被找到，马桶谢谢你'] },
    { id: 10, tips: '点击打开窗户，|拖动跳绳给窗外的爸爸', says: ['shifu_talk', '屋里挤不下，我才站外面的'] },
    {
      id: 11,
      tips: '下滑床单，|拖动锤子到老鼠洞，|拖动跳绳给老鼠',
      says: ['laoshu_talk', '吃你家饭长大的，终于算家人了'],
    },
    {
      id: 12,
      trap: true,
      errorTips: '您已游戏失败，不能拖动跳绳给蟑螂',
      says: ['erzi_talk', '完了，它把全家都叫来跳了'],
    },
  ],
  ownCues: ['free'],
  sounds: { once_free: { sound: 'hammer' }, slap: { sound: 'slap' } },
  vain: {
    erzi: ['erzi_talk', '我这么瘦，负责数数就行'],
    before_1: { mama: ['mama_talk', '别拉我，我还没拖地呢'] },
    before_3: { gou: ['gou_talk', '遛我就行，别练我'] },
    after_1: { mama: { brought: ['mama_talk', '我跳着呢，给别人吧'] } },
    after_3: { gou: { brought: ['gou_talk', '别给了，腿要打结了'] } },
    after_9: { baba: { brought: ['baba_talk', '我跳着呢，给别人吧'] } },
    after_11: {
      laoshu: { brought: 'skipping' },
      laoshudong: { brought: 'skipping' },
    },
    yugang: ['yu_talk', '你是谁，我是谁'],
    yixiang: ['taiye_talk', '乖孙，钱没有，话有'],
    before_free: {
      laoshu: [
        ['laoshu_talk', '我也想跳，洞太小了'],
        ['laoshu_talk', '床单底下有个铁家伙，借来砸砸'],
      ],
      laoshudong: [
        ['laoshu_talk', '我也想跳，洞太小了'],
        ['laoshu_talk', '床单底下有个铁家伙，借来砸砸'],
      ],
    },
    nvhai: ['nvhai_talk', '别跟我说话，忙着呢'],
    zhizhu: ['zhizhu_talk', '我八条腿，容易自己绊自己'],
    before_9: { baba: ['baba_talk', '关门，没纸了'] },
    shifu: ['shifu_talk', '外面宽敞，就是有点高'],
    zhanglang: {
      chuizi_s: ['mama_talk', '我脚上有拖鞋，借你'],
      else: [
        ['erzi_talk', '它不是我家的吧，别让它跳'],
        ['mama_talk', '我脚上有拖鞋，借你'],
      ],
    },
    diannao: ['erzi_talk', '教练跳一天了，都不喘'],
    brought: ['erzi_talk', '这个不算家里人吧'],
  },
  game: {
    room: picture(backdrop('room')),
    taiye: group(
      {
        yixiang: picture(drawProp('photo', { people: ['#d5d3df'], high: 160 }), { size: 130 }),
        taiye_rope: ropeAt(0, -40),
      },
      { at: [-130, 170], size: [130, 130] },
    ),
    zhizhu: group(
      {
        wang: picture('icon:spider-web', { size: 110 }),
        zz: picture('icon:spider', { size: 70 }),
        zhizhu_rope: ropeAt(0, -30, 90),
      },
      { at: [20, 180], size: [110, 110] },
    ),
    window_open: picture(drawProp('window', { open: 1 }), { ...WINDOW, ...hidden }),
    shifu: figure(person('father', { wears: 'nothing', slots: { ...slims(10, 'casual', 'green') }, acts: { skips } }), {
      at: [180, 85],
      scale: 0.28,
      ...hidden,
    }),
    shifu_rope: ropeOf(180, 85, 0.28),
    window_close: touched('window', WINDOW),
    men_open: picture(drawProp('door', { open: 1 }), { stands: [-280, -190], size: [170, 340], ...hidden }),
    door_open: picture('toilet', { stands: [-280, -180], size: 150, ...hidden }),
    baba: figure(
      person('man', {
        wears: 'nothing',
        mood: 'bored',
        slots: { ...slims(9, 'pyjamas', 'sky') },
        acts: { skips },
      }),
      { at: [-280, -190], scale: 0.55 },
    ),
    baba_rope: ropeOf(-280, -190, 0.55),
    door_close: touched('door', { stands: [-280, -190], size: [170, 340] }),
    bed: picture('bed', { stands: [25, -200], size: 330 }),
    nvhai: figure(
      person('girl', {
        wears: 'nothing',
        pose: 'sit',
        mood: 'bored',
        slots: { ...slims(8, 'casual', 'brown'), shouji: { icon: 'draw:phone', at: 'handRight', size: 80 } },
        acts: { skips: { ...skips, pose: 'stand' } },
      }),
      { at: [25, -165], scale: 0.6 },
    ),
    nvhai_rope: ropeOf(25, -165, 0.4),
    shouji_box: touched([100, 130], { at: [50, -95] }),
    chuizi_s: carried('icon:hammer', { at: [30, -205], size: 92, ...hidden }),
    chuang_box: touched([220, 60], { at: [25, -165] }),
    zhuozi: picture('desk', { stands: [285, -190], size: 170 }),
    diannao: group(
      {
        pc_off: picture('computer', { size: 130 }),
        pc_on: picture(drawProp('computer', { on: 1, show: 'icon:woman-dancing' }), { size: 130, hidden: true }),
        pc_rope: ropeAt(0, -30, 120),
      },
      { at: [285, -55], size: [130, 120] },
    ),
    pc: touched([140, 130], { at: [285, -55] }),
    laoshudong: picture('icon:hole', { at: [-325, -300], size: 84 }),
    laoshu: group(
      { shu: picture('mouse', { size: 84 }), laoshu_rope: ropeAt(0, -15, 100) },
      { at: [-318, -290], size: [110, 100] },
    ),
    mama: figure(
      person('mother', {
        wears: 'nothing',
        mood: 'worried',
        shoes: 'slippers',
        shoeColor: 'red',
        slots: { ...slims(1, 'cardigan', 'pink'), bare: { shoes: 'none', ...hidden } },
        acts: { skips },
      }),
      { at: [-185, -460], scale: 0.66 },
    ),
    mama_rope: ropeOf(-185, -460, 0.66),
    xie_box: carried(undefined, {
      at: [-185, -450],
      size: [130, 80],
      inHand: drawProp('slippers', { color: 'red' }),
    }),
    gou: group(
      { dog: picture('dog', { size: 150 }), gou_rope: ropeAt(0, -40, 150) },
      { at: [25, -340], size: [150, 130] },
    ),
    guizi: picture('nightstand', { stands: [270, -400], size: [180, 120] }),
    guizi_open: picture(drawProp('nightstand', { open: 1 }), { stands: [270, -400], size: [180, 120], ...hidden }),
    yu: group(
      { yugang: picture('fishTank', { size: 150 }), yu_rope: ropeAt(0, -20, 110) },
      { at: [270, -225], size: [150, 110] },
    ),
    after_12: group(
      Object.fromEntries(
        [
          [50, -470],
          [190, -470],
          [60, -590],
          [185, -590],
          [-40, -520],
        ].map(([x, y], i) => [`xiao${i}`, picture('icon:cockroach', { at: [x!, y!], size: 54, angle: i * 25 - 50 })]),
      ),
      { hidden: true },
    ),
    zhanglang: group(
      { chong: picture('icon:cockroach', { size: 96 }), zhanglang_rope: ropeAt(0, -20, 110) },
      { at: [120, -530], size: [96, 96], ...hidden },
    ),
    tuoxie: picture(drawProp('slippers', { color: 'red' }), { at: [120, -430], size: 120, ...hidden }),
    chouti: touched([170, 90], { at: [270, -345] }),
    shenzi: group(
      Object.fromEntries(
        Array.from({ length: 10 }, (_, i) => [
          `shenzi${i + 1}`,
          carried(ropeAs(22), { at: [-312 + (i % 5) * 84, -535 - Math.floor(i / 5) * 84], size: 80, reach: [82, 82] }),
        ]),
      ) as { readonly [name in `shenzi${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10}`]: ReturnType<typeof carried> },
    ),
    erzi: figure(
      person('schoolboy', {
        slots: { camera: { icon: 'backpack', at: 'handLeft', size: 110 } },
        acts: { shocked: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [265, -655], scale: 0.6 },
    ),
  },
});
