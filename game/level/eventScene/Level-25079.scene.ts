// The last bus never stops for a single passenger. A girl with a suitcase full of clothes makes herself a crowd.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, fullLength, group, headOf, picture } from '../../../workshop/kit/index.ts';
import { eventScene, onShelf, touched } from './eventScene.scene.ts';

const hidden = true;

const girl = person('woman', {
  wears: 'hoodie',
  color: 'yellow',
  mood: 'worried',
  acts: {
    at_start: { motion: 'lookAround', mood: 'worried' },
    at_4: { motion: 'happy', mood: 'happy' },
    at_7: { motion: 'thumbsUp', mood: 'wink' },
    at_9: { motion: 'wave', mood: 'joy' },
    at_9_2: { motion: 'cry', mood: 'cry' },
  },
});
const dummy = person('woman', {
  skin: '#efe6da',
  hair: 'none',
  wears: 'evening',
  color: 'teal',
  mood: 'neutral',
  slots: { wig: { hair: 'bob', color: 'brown', hidden } },
  acts: { animation: 'still', at_8: { motion: 'wave', mood: 'wink', shows: ['wig'] } },
});
const dressed = person('woman', {
  skin: '#efe6da',
  hair: 'bob',
  hairColor: 'brown',
  wears: 'evening',
  color: 'teal',
  mood: 'wink',
});
/** Those who found no seat ride on the roof. */
const bus = moving(
  {
    inside: drawProp('bus', { part: 'back' }),
    snowman: { what: 'icon:snowman', at: [-218, -130], scale: 0.26 },
    shades: { what: 'icon:sunglasses', at: [-215, -196], scale: 0.36 },
    dog: { what: 'dog', at: [-125, -130], scale: 0.28 },
    tie: { what: 'necktie', at: [-108, -140], scale: 0.2 },
    cat: { what: 'cat', at: [-33, -130], scale: 0.26 },
    glasses: { what: 'icon:glasses', at: [-7, -169], scale: 0.34 },
    bin: { what: 'bin', at: [58, -130], scale: 0.4 },
    hat: { what: 'icon:top-hat', at: [58, -184], scale: 0.25 },
    outside: drawProp('bus', { part: 'front' }),
    she: {
      what: fullLength(person('woman', { wears: 'hoodie', color: 'yellow', mood: 'bored' })),
      at: [156, -212],
      scale: 0.28,
    },
    lamp: { what: drawProp('streetLamp', { on: 1 }), at: [100, -248], scale: 0.3 },
    coat: { what: 'icon:coat', at: [100, -296], scale: 0.8 },
    post: { what: 'scarecrow', at: [-100, -248], scale: 0.4 },
    bag: { what: 'icon:backpack', at: [-100, -284], scale: 0.55 },
    statue: { what: 'statue', at: [0, -248], scale: 0.4 },
    umbrella: { what: 'icon:umbrella', at: [10, -350], scale: 1.2 },
    dummy: { what: fullLength(dressed), at: [-200, -412], scale: 0.3 },
  },
  { animation: 'still' },
);
const arriving = moving(
  { inside: drawProp('bus', { part: 'back' }), outside: drawProp('bus', { part: 'front' }) },
  { animation: 'still', comes: 'comeRight' },
);

const BUS = { at: [0, -440], scale: 1.25 } as const;
const SUITCASE = { stands: [-285, -380], size: 120 } as const;

export default eventScene({
  id: 25079,
  name: '末班车还不来',
  title: '让末班车停下来',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -150], width: 740 },
  ownCues: ['queue'],
  bubbles: {
    girl_talk: { at: [-120, -130], voice: 'girl' },
    queue_talk: { at: [60, 10], who: 'anybody', voice: 'boy' },
    dummy_talk: { at: [300, 60], tail: 'right' },
    rider_talk: { at: [215, 125], tail: 'right', who: 'rider', voice: 'girl' },
    driver_talk: { at: [300, -120], tail: 'right', who: 'driver', voice: 'man' },
    passing_talk: { at: [120, 60], who: 'speeder', voice: 'man' },
  },
  lines: {
    start: ['girl_talk', '就我一个人，司机肯定不停'],
    start2: ['girl_talk', '得凑一队人，可这儿没人呀'],
    lift_light: ['girl_talk', '大半夜照人家，像查车的'],
    not_8: ['girl_talk', '门关着呢，里面好像有个人'],
    win: ['driver_talk', '这么多人等车，加班费有着落了'],
    win2: ['rider_talk', '车是坐上了，车顶都没座了'],
  },
  vain: {
    before_1: { bin: ['girl_talk', '它老张着嘴，头上得盖点啥'] },
    before_2: { lamp: ['girl_talk', '站这么高，没人问它冷不冷'] },
    before_3: { dog: ['girl_talk', '它想装上班的，脖子空着'] },
    before_4: { snowman: ['girl_talk', '谁路过都拍它，它想低调点'] },
    before_5: { post: ['girl_talk', '同龄的都上学了，它还在罚站'] },
    before_6: { statue: ['girl_talk', '鸽子从上面，天天欺负它'] },
    before_7: { cat: ['girl_talk', '它眯着眼，看谁都像鱼'] },
    shop: ['girl_talk', '橱窗里好像有个人，一直没下班'],
    before_queue: {
      girl: [
        ['girl_talk', '我穿再多也是一个人'],
        ['girl_talk', '我一个人排队，不叫排队'],
      ],
    },
    girl: ['girl_talk', '队还不够长，司机看不见'],
    before_8: { dummy: ['dummy_talk', '我这头，出门见不了人'] },
    light: 'lift_light',
    brought: ['girl_talk', '这个不合身，给别人试试'],
  },
  steps: [
    { id: 1, tips: '点击行李箱，|拖动帽子给垃圾桶', says: ['queue_talk', '我也要走吗，我还没倒呢'] },
    { id: 2, tips: '点击行李箱，|拖动外套给路灯', says: ['queue_talk', '光照别人了，头回有人照顾我'] },
    { id: 3, tips: '点击行李箱，|拖动领带给狗子', says: ['queue_talk', '汪，我也刚下班'] },
    { id: 4, tips: '点击行李箱，|拖动墨镜给雪人', says: ['queue_talk', '别拍，我不想被人认出来'] },
    { id: 5, tips: '点击行李箱，|拖动书包给稻草人', says: ['queue_talk', '站了半辈子，终于能上学了'] },
    { id: 6, tips: '点击行李箱，|拖动雨伞给雕像', says: ['queue_talk', '鸽子再也欺负不了我'] },
    { id: 7, tips: '点击行李箱，|拖动眼镜给小猫', says: ['queue_talk', '叫我教授，喵'] },
    { id: 8, tips: '长按橱窗的木门，|拖动假发给模特', says: ['dummy_talk', '可算下班了，我腿都站直了'] },
    {
      id: 9,
      trap: true,
      errorTips: '您已游戏失败，不能拖动手电筒到马路',
      says: [
        ['passing_talk', '前面查车，今天不拉了'],
        ['girl_talk', '他看见我，跑得更快了'],
      ],
    },
  ],
  game: {
    street: picture(backdrop('street', 'night')),
    road: group({}, { at: [130, -405], size: [380, 50] }),
    before_win2: group({
      lamp: group(
        {
          look: picture(drawProp('streetLamp', { on: 1 }), { stands: [0, 0], size: [100, 290] }),
          after_2: picture('icon:coat', { at: [0, 140], size: 100, hidden }),
        },
        { at: [-312, -220], size: [110, 300], anchor: [0.5, 0] },
      ),
      bin: group(
        {
          look: picture('bin', { stands: [0, 0], size: 96 }),
          after_1: picture('icon:top-hat', { at: [0, 140], size: 100, hidden }),
        },
        { at: [-216, -220], size: [90, 190], anchor: [0.5, 0] },
      ),
      dog: group(
        {
          look: picture('dog', { stands: [0, 0], size: 150 }),
          after_3: picture('necktie', { at: [22, 44], size: 46, hidden }),
        },
        { at: [-35, -220] },
      ),
      post: group(
        {
          look: picture('scarecrow', { stands: [0, 0], size: 150 }),
          after_5: picture('icon:backpack', { at: [0, 84], size: 70, hidden }),
        },
        { at: [78, -220] },
      ),
      statue: group(
        {
          look: picture('statue', { stands: [0, 0], size: 120 }),
          after_6: picture('icon:umbrella', { at: [10, 190], size: 140, hidden }),
        },
        { at: [165, -220] },
      ),
      dummy: figure(dummy, { at: [295, -215], scale: 0.46 }),
      shop: touched('shutters', { at: [295, -75], size: [150, 290] }),
      snowman: group(
        {
          look: picture('icon:snowman', { stands: [0, 0], size: 140 }),
          after_4: picture('icon:sunglasses', { at: [0, 102], size: 70, hidden }),
        },
        { at: [60, -375] },
      ),
      cat: group(
        {
          seat: picture('bench', { stands: [0, 0], size: 190 }),
          look: picture('cat', { stands: [0, 46], size: 120 }),
          after_7: picture('icon:glasses', { at: [34, 106], size: 56, hidden }),
        },
        { at: [240, -380] },
      ),
      girl: figure(girl, { at: [-125, -385], scale: 0.55 }),
      trunk: touched('suitcase', SUITCASE),
      opened: picture(drawProp('suitcase', { open: 1 }), { stands: [-298, -380], size: 88, hidden }),
    }),
    passing: group(
      {
        wheels: picture('bus', { stands: [0, 0], scale: 1.25 }),
        speeder: picture(headOf(person('clerk', { mood: 'scared' })), { at: [302, 230], size: 78 }),
      },
      { at: [-640, -440], hidden },
    ),
    arriving: figure(arriving, { ...BUS, hidden }),
    after_win2: figure(bus, { ...BUS, hidden }),
    rider: area([60, 60], { at: [195, -190] }),
    driver: picture(headOf(person('clerk', { mood: 'happy' })), { at: [302, -210], size: 78, hidden }),
    list: group(
      {
        goods: onShelf({
          hat: ['icon:top-hat', '帽子'],
          coat: ['icon:coat', '外套'],
          tie: ['necktie', '领带'],
          shades: ['icon:sunglasses', '墨镜'],
          bag: ['icon:backpack', '书包'],
          umbrella: ['icon:umbrella', '雨伞'],
          glasses: ['icon:glasses', '眼镜'],
          wig: ['wig', '假发'],
          light: ['icon:flashlight', '手电筒'],
        }),
      },
      { hidden },
    ),
  },
});
