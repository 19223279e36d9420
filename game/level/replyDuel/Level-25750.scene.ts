// An old gatekeeper looks at the papers of whoever comes at night, and sings a little ghost
// to sleep. The harmless granny holds a cat, and her papers say that cats make her sneeze. In the morning a policeman says that this gate was pulled down thirty years ago.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, person, type Recipe } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  component,
  figure,
  group,
  picture,
  portrait,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { propBoxScene } from '../propBox/propBox.scene.ts';

const hidden = true;
/** Nobody walks round the gate. */
const wall = drawing(
  () =>
    rect(0, 0, 900, 270, '#59648f') +
    [66, 132, 198].map(y => rect(0, y, 900, 4, '#4a5480')).join('') +
    rect(0, 0, 900, 24, '#39426b'),
);
const TALKS = { animation: { motion: 'idle' }, ba: { motion: 'scared', mood: 'shocked', shows: ['kao'] } } as const;
/** As bright as moonlight, or nobody would see them. */
const kao = { icon: drawProp('handcuffs', { color: '#e8ecf8' }), at: 'handRight', size: 130, hidden } as const;
const HAUNTS = {
  ...TALKS,
  ba: { motion: 'float', mood: 'evil' },
  at_muyu: { motion: 'sleep', mood: 'asleep' },
} as const;
const GATE = { stands: [-20, -378], size: 330 } as const;
const text = { letters: 34, color: '#4a3558' } as const;

/** The visitors, and the words on their papers. */
const VISITORS = [
  {
    who: person('oldWoman', {
      mood: 'smug',
      slots: { mao: { icon: 'cat', at: 'chest', size: 150, dy: 20 }, kao },
      acts: TALKS,
    }),
    card: [person('oldWoman', { mood: 'happy' }), '李奶奶', '七十八岁', '一碰猫就打喷嚏'],
  },
  {
    who: person('vampire', { mood: 'evil', slots: { kao }, acts: TALKS }),
    card: [person('vampire', { mood: 'evil' }), '王小白', '三十岁', '演员，真怕大蒜'],
  },
  {
    who: person('thief', {
      mood: 'worried',
      slots: { dianshi: { icon: 'draw:television', at: 'handLeft', size: 150 }, kao },
      acts: TALKS,
    }),
    card: [person('thief', { mood: 'worried' }), '赵师傅', '四十岁', '修电视，脸怕风'],
  },
  {
    who: person('girl', {
      skin: 'pale',
      wears: 'sundress',
      color: 'white',
      mood: 'sad',
      slots: { tang: { icon: 'lollipop', at: 'handRight', size: 90 } },
      acts: HAUNTS,
    }),
    card: [person('girl', { skin: 'pale', mood: 'sleepy' }), '小月', '一百零八岁', '早就睡了'],
  },
] as const;
const visitor = (who: Recipe<'animation' | 'ba', string>) => figure(who, { at: [600, -400], scale: 0.95, hidden });
const card = ([who, name, age, more]: readonly [Recipe<string, string>, string, string, string]) =>
  group(
    {
      paper: picture(drawUi('card', 560, 300)),
      face: picture(portrait(who), { at: [-165, 0], size: 190 }),
      name: words(name, text, { at: [110, 70], size: [300, 50] }),
      age: words(age, text, { at: [110, 0], size: [300, 50] }),
      more: words(more, text, { at: [110, -70], size: [300, 50] }),
    },
    { at: [0, -300], hidden },
  );
const pulses = component('NodeAnimation', { motion: 'beat', size: 10, seconds: 2 });
const button = (kind: 'video' | 'plum', x: number) =>
  touched(drawUi('button', kind, 280, 110), { at: [x, -575], size: 280, hidden, has: [pulses] });
const answer = (text: string, x: number) =>
  words(text, { letters: 42, color: '#ffffff', rim: '#4a3558' }, { at: [x, -571], hidden, has: [pulses] });

export default propBoxScene({
  id: 25750,
  name: '半夜四个访客',
  title: '看清证件，再让人进门',
  loses: { at: 'end', seconds: 180 },
  levelType: '搞笑',
  sounds: { work_hit: { sound: 'knock' } },
  view: {
    at: [0, -30],
    width: 740,
    of: {
      street: picture(backdrop('street', 'night')),
      men: figure(person('oldMan', { wears: 'police' }), { at: [-190, -380] }),
      ke: figure(VISITORS[0].who, { at: [170, -380] }),
    },
  },
  bubbles: {
    men_talk: { at: [-210, 90] },
    ke_talk: { at: [170, 90], who: ['ren3', 'ren1', 'ren2', 'ren4'], tail: 'right' },
    jing_talk: { at: [60, 130], tail: 'right' },
  },
  lines: {
    start: ['jing_talk', '今晚有个冒牌的，看清证件，别抓错人', 3.5],
    id: ['men_talk', '站住，证件拿出来'],
    lai_1: ['ke_talk', '老头子，我三楼李奶奶，抱猫遛弯'],
    zhua_1: ['ke_talk', '轻点，猫是借来的'],
    fang_1: ['ke_talk', '谢谢，哪家有存折来着'],
    lai_2: ['ke_talk', '大爷，刚下班，牙还没卸呢'],
    zhua_2: ['ke_talk', '别抓我，我明天还有戏'],
    fang_2: ['ke_talk', '大爷您手真凉，我还只是演的'],
    lai_3: ['ke_talk', '大爷，电视修好了，给人送回去'],
    zhua_3: ['ke_talk', '我就戴个面罩，风大呀'],
    fang_3: ['ke_talk', '谢谢大爷，您那台也该修了'],
    lai_4: ['ke_talk', '爷爷，我睡不着，没人敲木鱼哄我'],
    zhua_4: ['ke_talk', '你抓得住我吗'],
    fang_4: ['ke_talk', '那我在楼道里数羊'],
    muyu: ['ke_talk', '咚，咚，咚，真好听，我困了'],
    safe: ['jing_talk', '一晚上没出事，大爷真厉害', 3.5],
    win: ['jing_talk', '不对呀，这大门三十年前就拆了'],
    win2: ['men_talk', '怪不得，没人给我发工资'],
    harm: ['jing_talk', '昨晚出大事了，全楼的人都吓跑了', 3.5],
    complaint: ['jing_talk', '大爷，有人投诉你乱抓好人', 3.5],
    lose: ['men_talk', '我眼神，是不如从前了'],
  },
  vain: { muyu: ['men_talk', '这根棍敲裂了，得换根圆头的'] },
  steps: [
    { id: 1, tips: '证件和人对不上，点击“抓起来”' },
    { id: 2, tips: '证件和人一样，点击“请进”' },
    { id: 3, tips: '证件和人一样，点击“请进”' },
    { id: 4, tips: '拖动女孩的棒棒糖到木鱼' },
  ],
  room: {
    street: picture(backdrop('street', 'night')),
    qiang: picture(wall, { at: [0, -250], size: [900, 270] }),
  },
  game: {
    day: picture(backdrop('street')),
    damen: picture(drawProp('palaceGate', { color: '#5b6a99' }), { ...GATE, hidden }),
    kaimen: picture(drawProp('palaceGate', { color: '#5b6a99', open: 1 }), { ...GATE, hidden }),
    men: figure(
      person('oldMan', {
        wears: 'police',
        mood: 'worried',
        slots: { mao: { look: 'policeHat' } },
        acts: { at_win2: { motion: 'float', mood: 'shocked' }, at_lose: { motion: 'scared', mood: 'scared' } },
      }),
      {
        at: [-220, -400],
        scale: 0.95,
      },
    ),
    muyu: picture('woodenFish', { at: [-20, -390], size: 120 }),
    ren1: visitor(VISITORS[0].who),
    ren2: visitor(VISITORS[1].who),
    ren3: visitor(VISITORS[2].who),
    ren4: visitor(VISITORS[3].who),
    jing: figure(
      person('policeman', {
        acts: {
          animation: 'talk',
          at_win: { motion: 'talk', mood: 'shocked' },
          at_harm: { motion: 'talk', mood: 'worried' },
          at_complaint: { motion: 'talk', mood: 'angry' },
        },
      }),
      { at: [60, -400], scale: [-0.95, 0.95] },
    ),
    tang: carried(undefined, { at: [262, -250], size: [120, 140], hidden }),
    ziliao: touched('icon:identification-card', { at: [320, -440], size: 100, hidden }),
    fang: button('video', -165),
    zhua: button('plum', 165),
    fangzi: answer('请进', -165),
    zhuazi: answer('抓起来', 165),
    zheng1: card(VISITORS[0].card),
    zheng2: card(VISITORS[1].card),
    zheng3: card(VISITORS[2].card),
    zheng4: card(VISITORS[3].card),
    guan: touched([700, 560], { at: [0, -330], hidden }),
  },
});
