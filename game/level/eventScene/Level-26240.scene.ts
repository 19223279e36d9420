// Grandmother wants a grandchild and says so all day. She is given everything that it would be good for, and then the child comes and she has no time.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, row, shelf } from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { eventScene, touched } from './eventScene.scene.ts';

const GROUND = -425;
const DANCES = { shows: ['dress'], hides: ['clothes'] } as const;
const STAR = { shows: ['dress', 'crown'], hides: ['clothes'] } as const;

const grandmother = person('oldWoman', {
  mood: 'sad',
  slots: {
    dress: { wear: 'evening', color: 'red', hidden: true },
    crown: { icon: 'crown', at: 'head', hidden: true },
  },
  acts: {
    at_1: { motion: 'laugh', mood: 'joy' },
    at_2: { motion: 'phone', mood: 'happy' },
    at_3: { motion: 'handsOnHips', mood: 'smug' },
    at_scene2: { motion: 'point', mood: 'worried' },
    at_4: { motion: 'push', mood: 'joy' },
    at_5: { motion: 'dance', mood: 'joy' },
    at_6: { motion: 'dance', mood: 'smug', ...DANCES },
    at_scene3: { motion: 'still', mood: 'scared', ...DANCES },
    at_7: { motion: 'bow', mood: 'joy', ...DANCES },
    at_8: { motion: 'handsOnHips', mood: 'shy', ...DANCES },
    at_9: { motion: 'wave', mood: 'joy', ...STAR },
    at_win: { motion: 'dance', mood: 'happy', ...STAR },
    at_win2: { motion: 'no', mood: 'smug', ...STAR },
  },
});
const wife = person('woman', {
  mood: 'bored',
  acts: { at_win: { motion: 'happy', mood: 'shy', shows: ['belly'] } },
  slots: { belly: { look: 'roundBelly', color: 'pink', hidden: true } },
});
const husband = person('man', {
  mood: 'worried',
  color: 'teal',
  acts: { at_win2: { motion: 'scared', mood: 'shocked' } },
});
const aunt = person('oldWoman', { hair: 'curly', color: 'teal', mood: 'smug' });
const dancer = person('oldMan', { wears: 'suit', mood: 'bored', acts: { at_8: { motion: 'clap', mood: 'love' } } });

const parrot = drawProp('birdcage', { inside: ['parrot'] });
const notes = <const N extends string>(name: N) => row({ what: 'banknotes', count: 3, size: 140 }, name);

export default eventScene({
  id: 26240,
  name: '奶奶又催生了',
  title: '花钱让奶奶别再催生',
  loses: { at: 3, seconds: 150 },
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    nainai_talk: { at: [-160, 55], voice: 'oldWoman' },
    xifu_talk: { at: [95, 75], tail: 'right', voice: 'woman' },
    erzi_talk: { at: [265, 85], tail: 'right', voice: 'man' },
    yingwu_talk: { at: [-190, 255], voice: 'baby', mood: 'happy' },
    dama_talk: { at: [225, 60], tail: 'right', voice: 'oldWoman', mood: 'smug' },
    laotou_talk: { at: [225, 60], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['nainai_talk', '家里太闷，快给我生个孙子'],
    urge: ['nainai_talk', '钱我收了，孙子呢'],
    urge_2: ['nainai_talk', '又给钱，是不是要生双胞胎'],
    urge_3: ['nainai_talk', '三个，就这么定了'],
    lose: ['xifu_talk', '妈，我头晕，叫救护车'],
    scene2: ['nainai_talk', '你看人家，都有孙子推'],
    scene3: ['nainai_talk', '要上台了，没孙子给我加油'],
    late: ['nainai_talk', '天黑了，明天接着催'],
    win: ['xifu_talk', '妈，我们有了，您来带吗'],
    win2: ['nainai_talk', '没空，我演出排到明年'],
    win3: ['yingwu_talk', '快生，快生'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '拖动钱到空鸟笼', says: ['yingwu_talk', '快生，快生'] },
      { id: 2, tips: '拖动钱到旧电话', says: ['nainai_talk', '视频里她孙子在哭，还是我清静'] },
      { id: 3, tips: '拖动钱到毛线', says: ['nainai_talk', '毛衣织好了，狗比你们听话'] },
    ]),
    ...chapter(2, [
      { id: 4, tips: '拖动钱到空推车', says: ['dama_talk', '你孙子咋长尾巴了'] },
      { id: 5, tips: '拖动钱到音响', says: ['nainai_talk', '一听这歌，膝盖不疼了'] },
      { id: 6, tips: '拖动钱给奶奶', says: ['nainai_talk', '这裙子一转，孙子是啥来着'] },
    ]),
    ...chapter(3, [
      { id: 7, tips: '拖动钱到舞台的灯', says: ['nainai_talk', '灯这么亮，皱纹都照没了'] },
      { id: 8, tips: '拖动钱给老爷爷', says: ['laotou_talk', '给你买花，你做我舞伴吧'] },
      { id: 9, tips: '拖动钱到奖杯', says: ['nainai_talk', '冠军是我的，奖杯自己买的'] },
    ]),
  ],
  vain: {
    nainai: ['nainai_talk', '别给我钱，给我孙子'],
    xifu: ['xifu_talk', '妈缺的不是孙子，是个伴'],
    erzi: ['erzi_talk', '我养自己都费劲'],
    gou: ['nainai_talk', '它也单身，我也催过'],
    before_1: ['nainai_talk', '笼子空着，鸟都嫌我唠叨'],
    before_2: ['nainai_talk', '一个月没响了，修过两回'],
    before_3: ['nainai_talk', '毛线买了三年，就差个孙子'],
    tuiche: ['nainai_talk', '我这车里，只有白菜'],
    before_5: ['nainai_talk', '它不出声，我也跳不动'],
    before_7: ['nainai_talk', '灯没交费，黑着呢'],
    before_9: ['nainai_talk', '奖杯可以买吗，我问问'],
    dama: ['dama_talk', '我孙子可乖了，就是咬人'],
    laotou: ['laotou_talk', '我就是来占个座'],
    after_1: ['yingwu_talk', '快生，快生'],
    after_2: ['nainai_talk', '别挂，那孩子哭得真有劲'],
    baobao: ['dama_talk', '别摸脸，刚睡醒'],
    che1: ['dama_talk', '我这车装的可是亲孙子'],
    after_4: ['nainai_talk', '我孙子，毛多'],
    after_5: ['nainai_talk', '声音再大点，我耳朵好'],
    after_7: ['nainai_talk', '灯别动，就照我'],
    after_8: ['laotou_talk', '这花挑了一下午'],
  },
  game: {
    scene1: group({
      home: picture(backdrop('livingRoom')),
      xifu: figure(wife, { at: [115, GROUND + 20], scale: 0.82 }),
      erzi: figure(husband, { at: [280, GROUND + 20], scale: 0.82 }),
      before_1: touched('birdcage', { at: [-255, 190], size: 150 }),
      after_1: picture(parrot, { at: [-255, 190], size: 150, hidden: true }),
      before_2: touched('icon:telephone', { at: [10, -350], size: 120 }),
      after_2: picture(drawProp('tablet', { show: 'loudly-crying-face' }), { at: [10, -350], size: 140, hidden: true }),
      gou: touched('dog', { stands: [-285, -455], size: 130 }),
      before_3: touched('icon:yarn', { at: [-150, -415], size: 100 }),
      after_3: picture('icon:coat', { at: [-283, -400], size: 84, hidden: true }),
    }),
    scene2: group(
      {
        park: picture(backdrop('park')),
        dama: figure(aunt, { at: [255, GROUND + 20], scale: 0.82 }),
        baobao: picture('icon:baby-light', { at: [172, -280], size: 110 }),
        che1: picture('icon:shopping-cart', { stands: [162, GROUND], size: 180 }),
        after_4: picture('dog', { at: [-265, -270], size: 110, hidden: true }),
        tuiche: touched('icon:shopping-cart', { stands: [-275, GROUND - 10], size: 180 }),
        before_5: touched('loudspeaker', { stands: [8, GROUND - 10], size: 110 }),
        after_5: picture(drawProp('loudspeaker', { on: 1 }), { stands: [8, GROUND - 10], size: 125, hidden: true }),
      },
      { hidden: true },
    ),
    scene3: group(
      {
        stage: picture(backdrop('stage', 'night')),
        before_7: touched('ceilingLamp', { at: [0, 290], size: 150 }),
        after_7: picture(drawProp('ceilingLamp', { on: 1 }), { at: [0, 270], size: 260, hidden: true }),
        laotou: figure(dancer, { at: [255, GROUND + 20], scale: 0.82 }),
        after_8: picture('icon:bouquet', { at: [150, -180], size: 130, hidden: true }),
        before_9: touched('icon:trophy', { stands: [60, GROUND - 10], size: 150 }),
        after_win: figure(wife, { at: [70, GROUND], scale: 0.82, hidden: true }),
        after_win3: picture(parrot, { at: [-255, 190], size: 150, hidden: true }),
      },
      { hidden: true },
    ),
    nainai: figure(grandmother, { at: [-120, GROUND], scale: 0.86 }),
    shelf,
    qian1: notes('gold'),
    after_scene2: group({ bills: notes('money') }, { hidden: true }),
    after_scene3: group({ cash: notes('bill') }, { hidden: true }),
  },
});
