// The lift is broken, and a woman has herself lowered to fetch her milk
// tea. On each floor the rope is too short, and somebody helps out.

import { line, group as moved, oval, rect } from '../../../art/draw.ts';
import { type BackdropName, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  backdrop,
  figure,
  group,
  picture,
  type Thing,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
/** From one floor to the next, and where the middle of the first is. */
const [HIGH, TOP] = [950, -120];
const ROPE = 245;
const [ROOM_X, ROOM_Y] = [-130, -10];

const wall = (colour: `#${string}`) =>
  drawing(
    () =>
      rect(0, 0, 800, HIGH, colour) +
      rect(0, HIGH - 44, 800, 44, '#ffffff', 0, 'opacity=".55"') +
      [0, 1, 2, 3, 4, 5]
        .map(i => rect(560 + (i % 2) * 90, 70 + i * 140, 110, 34, '#ffffff', 8, 'opacity=".22"'))
        .join(''),
    () => ({ x: 0, y: 0, width: 800, height: HIGH }),
  );
/** A part of a place, as seen through a window of that size. */
const view = (place: BackdropName, width: number, height: number, scale: number, down: number) =>
  drawing(
    () => {
      const art = backdrop(place);
      const { x, y, width: wide, height: high } = art.box();
      const to = `translate(${width / 2} ${height / 2 - down}) scale(${scale}) translate(${-x - wide / 2} ${-y - high / 2})`;
      const clip = `view${width}`;
      return `<clipPath id="${clip}">${rect(0, 0, width, height, '#000000')}</clipPath><g clip-path="url(#${clip})">${moved(to, art.svg())}</g>`;
    },
    () => ({ x: 0, y: 0, width, height }),
  );
const GUT = '#b0603a';
/** Rolled up on a plate, and as long as a floor. */
const rolled = drawing(
  () =>
    oval(90, 92, 90, 30, '#ffffff') +
    oval(90, 88, 74, 22, '#f0e2d0') +
    [46, 30, 14]
      .map((r, i) => oval(90, 66 - i * 9, r * 1.3, r * 0.62, 'none', `stroke="${GUT}" stroke-width="17"`))
      .join(''),
  () => ({ x: 0, y: 0, width: 180, height: 124 }),
);
const unrolled = drawing(
  () => line('35,0 62,28 12,76 62,124 35,165', GUT, 24),
  () => ({ x: 0, y: 0, width: 70, height: 165 }),
);
/** The rope of this floor, from its upper edge to the basket. */
const chain = (what: PropName | Art) =>
  group(
    Object.fromEntries([0, 1, 2].map(i => [`jie${i}`, picture(what, { at: [ROPE, 400 - i * 150], size: [70, 165] })])),
  );
const poster = group(
  {
    zhi: picture('sheet', { size: [112, 150] }),
    gou: picture('icon:dog-face', { at: [0, -12], size: 74 }),
    zi: words('寻狗', { letters: 30, color: '#e0455a' }, { at: [0, 46] }),
  },
  { at: [128, 250], angle: -5 },
);

/** A floor with its room, who lives there, and the things that lie about. */
const floor = <const T extends Items>(
  nr: number,
  colour: `#${string}`,
  place: BackdropName,
  rope: Thing,
  who: Actor,
  things: T,
) =>
  group(
    {
      qiang: picture(wall(colour)),
      fang: picture(view(place, 460, 730, 0.66, 60), { at: [ROOM_X, ROOM_Y] }),
      kuang: picture('windowFrame', { at: [ROOM_X, ROOM_Y], size: [490, 760], opacity: 110 }),
      sheng: { ...rope, place: { ...rope.place, name: `sheng${nr}`, hidden: nr > 1 } },
      ren: figure(who, { at: [-235, -355], scale: 0.95 }),
      ...(things as T),
    },
    { at: [0, TOP - (nr - 1) * HIGH], hidden: nr > 2 },
  );
const talk = (voice: 'man' | 'boy' | 'oldMan' | 'oldWoman' | 'woman') =>
  ({ at: [-235, 190 + (voice === 'boy' ? -110 : 0)], who: 'ren', voice }) as const;

const giant = person('athlete', {
  mood: 'angry',
  wears: 'hoodie',
  color: 'black',
  slots: {
    jing: { look: 'sunglasses' },
    gou: { icon: 'dog', at: 'beside', size: 210, hidden },
    naicha: { icon: 'bubble-tea', at: 'handRight', size: 130, hidden },
  },
  acts: {
    animation: { motion: 'crossArms', mood: 'angry' },
    animation2: { motion: 'cry', mood: 'cry' },
    xi: { motion: 'idle', mood: 'joy' },
  },
});

const WARDROBE = { stands: [-20, -350], size: 200 } as const;

export default sceneScoreScene({
  id: 27030,
  name: '楼下有坏人等着',
  title: '绳子不够长，一层层接',
  levelType: '动脑',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    nv_talk: { at: [185, 62], tail: 'right' },
    ren1: talk('man'),
    ren2: talk('boy'),
    ren3: talk('oldMan'),
    ren4: talk('woman'),
    ren5: talk('man'),
    ren6: talk('man'),
    ren7: talk('oldWoman'),
    huairen_talk: { at: [-190, 190], who: ['han2', 'huairen'] },
  },
  sounds: { work_rub: { sound: 'scratch' } },
  vain: { nv: { miantiao: ['nv_talk', '面条一拉就断，接不上'], brought: ['nv_talk', '这个太短，接不上'] } },
  lines: {
    '10001': ['nv_talk', '电梯坏了，消防员放我下楼拿奶茶'],
    '10002': ['ren1', '楼下有个大汉，站了三天了'],
    floor2: ['nv_talk', '绳子又短了，有长点的吗'],
    floor3: ['ren3', '敲门呀，这儿有人'],
    floor4: ['nv_talk', '姐，你家晾啥了，借我一截'],
    floor5: ['ren5', '绳子没有，九转大肠刚出锅'],
    floor6: ['ren6', '我下午结婚，西装都挂好了'],
    floor7: ['ren7', '捡了只狗，它把笼子钥匙吃了'],
    not_8: ['ren7', '绳子一接就得走，狗来不及了'],
    lose: ['huairen_talk', '找不到我的狗，谁也别想过'],
    lose2: ['huairen_talk', '再贴八百张，贴完给你奶茶'],
    win: ['huairen_talk', '旺财，爸爸在楼下等了你三天'],
    win2: ['huairen_talk', '对了，你三天前的奶茶，给个好评'],
  },
  steps: [
    { id: 1, tips: '拖动领带给女孩', says: ['ren1', '拿走拿走，正好不用上班'] },
    { id: 2, tips: '拖动布娃娃给女孩', says: ['ren2', '它还有俩姐妹，都借你'] },
    { id: 3, tips: '拖动厕纸给女孩', says: ['ren3', '纸都给你了，我再蹲会儿'] },
    { id: 4, tips: '拖动衣服给女孩', says: ['ren4', '接吧，顺便晾到一楼'] },
    { id: 5, tips: '拖动大肠给女孩', says: ['ren5', '转开九圈，正好一层楼'] },
    { id: 6, tips: '左滑打开衣柜，|拖动西装给女孩', says: ['ren6', '西装都归你，我穿睡衣结婚'] },
    { id: 8, tips: '拖动锯子到狗笼', says: ['ren7', '开了，带它走吧，它盯上窗帘了'] },
    { id: 9, tips: '拖动小狗给女孩', says: ['nv_talk', '坐稳了，带你下楼找爸爸'] },
    { id: 7, tips: '拖动窗帘给女孩', says: ['ren7', '拿去吧，我正想晒晒电视'] },
    { id: 15, extra: true, errorTips: '您已游戏失败，缺少步骤：拖动小狗给女孩' },
  ],
  game: {
    tian: picture(backdrop('rooftop')),
    floors: group({
      floor1: floor(1, '#f3c6a5', 'livingRoom', chain('rope'), person('clerk', { mood: 'sleepy' }), {
        lingdai: carried('necktie', { at: [-82, -330], size: [52, 150], reach: [90, 180], angle: 74 }),
        beizi: carried('cup', { at: [40, -330], size: 90 }),
      }),
      floor2: floor(2, '#b9d7ea', 'bedroom', chain('necktie'), person('boy', { mood: 'happy' }), {
        wanou: carried('ragDoll', { at: [-60, -235], size: 130 }),
        qiu: carried('icon:basketball', { at: [40, -330], size: 90 }),
        xungou2: poster,
      }),
      floor3: floor(
        3,
        '#cfe3b4',
        'bathroom',
        chain('ragDoll'),
        person('oldMan', { mood: 'shocked', pose: 'sit', slots: { seat: { look: 'stool', color: 'white' } } }),
        {
          cezhi: carried('icon:roll-of-paper', { at: [-60, -235], size: 120 }),
          yashua: carried('icon:toothbrush', { at: [40, -330], size: 90 }),
        },
      ),
      floor4: floor(4, '#f2b8c6', 'hallway', chain('icon:roll-of-paper'), person('mother', { mood: 'happy' }), {
        yifu: carried('icon:t-shirt', { at: [-60, -235], size: 130 }),
        jiazi: carried('icon:sponge', { at: [40, -330], size: 86 }),
        xungou4: poster,
      }),
      floor5: floor(5, '#f6dd9b', 'kitchen', chain('icon:t-shirt'), person('chef', { mood: 'smug' }), {
        jiuzhuandachang: carried(rolled, { at: [-60, -235], size: 150 }),
        miantiao: carried('noodles', { at: [40, -330], size: 110 }),
      }),
      floor6: floor(6, '#d3c5ee', 'room', chain(unrolled), person('groom', { mood: 'happy', wears: 'pyjamas' }), {
        yigui_open: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden }),
        yigui_box: touched('wardrobe', WARDROBE),
        xizhuang: carried('suit', { at: [-20, -170], size: 130, hidden }),
        tuoxie: carried('slippers', { at: [-92, -352], size: 86 }),
        xungou6: poster,
      }),
      floor7: floor(7, '#a9dccf', 'room', chain('suit'), person('oldWoman', { mood: 'worried' }), {
        chuang7: picture('window', { at: [-60, 95], size: 160 }),
        guizi: picture('nightstand', { stands: [62, -350], size: [90, 178] }),
        dianshi: picture('television', { at: [62, -130], size: 100 }),
        chuanglian: carried('curtains', { at: [-60, 95], size: 170 }),
        longzi_open: picture(drawProp('cage', { open: 1 }), { at: [-30, -285], size: 190, hidden }),
        moveDog: carried('icon:dog', { at: [-40, -285], size: 130, hidden }),
        longzi_close: group(
          {
            long: picture('cage', { size: 190 }),
            gou7: picture('icon:dog', { at: [0, -20], size: 120 }),
            lan: picture('bars', { at: [0, -10], size: [150, 150] }),
          },
          { at: [-30, -285], size: [180, 190] },
        ),
        huohua: picture('spark', { at: [-30, -285], size: 120, hidden }),
        juzi: carried('icon:carpentry-saw', { at: [-165, -350], size: 104 }),
      }),
      floor8: group(
        {
          di: picture(view('street', 800, HIGH, 1, 120)),
          sheng8: { ...chain('curtains'), place: { hidden } },
          huairen: figure(giant, { at: [-190, -340], scale: 1.05 }),
        },
        { at: [0, TOP - 7 * HIGH], hidden },
      ),
    }),
  },
  boxes: {
    failView: group(
      {
        jie: picture(backdrop('street', 'night')),
        deng: picture(drawProp('trafficLight', { on: 'red' }), { stands: [300, -300], size: 120 }),
        gaoshi: { ...poster, place: { at: [-20, -105], scale: 0.7 } },
        han2: figure(giant, { at: [-190, -500] }),
        nv2: figure(person('woman', { mood: 'cry' }), {
          at: [130, -500],
          scale: 0.95,
        }),
        gaoshi2: { ...poster, place: { at: [212, -300], scale: 0.8, angle: 6 } },
      },
      { hidden },
    ),
    nv: figure(
      person('woman', {
        mood: 'happy',
        slots: { gou1: { icon: 'dog-face', at: 'chest', size: 130, hidden } },
        acts: { animation: { motion: 'idle', mood: 'happy' }, animation2: { motion: 'scared', mood: 'scared' } },
      }),
      { at: [ROPE, -310], scale: 0.62 },
    ),
    lanzi: picture('icon:basket', { at: [ROPE, -270], size: 230 }),
    shengzi: area([230, 760], { at: [ROPE, -10] }),
  },
});
