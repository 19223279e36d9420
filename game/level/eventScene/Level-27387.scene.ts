// After the fancy-dress ball everybody has sat down beside the costume that goes with his. All six couples are wrong.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, group, picture, SHOWS_COUNT } from '../../../workshop/kit/index.ts';
import { benches } from './changePlaces.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { eveningLawn } from './lawn.scene.ts';

const pose = 'sit';
const happy = { motion: 'hug', mood: 'love' } as const;
const ticket = { icon: 'ticket', at: 'handRight', size: 110 } as const;
const letter = { icon: 'love-letter', at: 'handRight', size: 110 } as const;
const seats = benches({
  girls: [
    person('nurse', {
      pose,
      mood: 'worried',
      slots: { tomato: { icon: 'tomato', at: 'handRight', size: 110 } },
      acts: { at_1: { ...happy, hides: ['tomato'] } },
    }),
    person('witch', {
      pose,
      mood: 'bored',
      slots: { wand: { icon: 'magic-wand', at: 'handRight', size: 120 } },
      acts: { at_2: happy, at_win3: { motion: 'scared', mood: 'shocked' } },
    }),
    person('bride', { pose, mood: 'worried', slots: { fare: ticket }, acts: { at_3: happy } }),
    person('princess', {
      pose,
      mood: 'sad',
      slots: { pea: { icon: 'pea-pod', at: 'handRight', size: 110 } },
      acts: { at_4: happy },
    }),
    person('consort', {
      pose,
      mood: 'sleepy',
      color: 'plum',
      slots: { snake: { icon: 'snake', at: 'neck', size: 110, dy: 30 }, tongue: { look: 'forkedTongue' } },
      acts: { at_5: happy },
    }),
    person('mermaid', { pose, mood: 'shy', slots: { post: letter }, acts: { at_6: happy } }),
  ],
  boys: [
    person('vampire', {
      pose,
      mood: 'hungry',
      slots: {
        after_1: { look: 'facePaint', color: 'red', hidden: true },
        tomato: { icon: 'tomato', at: 'chest', size: 110, z: 89, hidden: true },
      },
      acts: { at_1: { ...happy, shows: ['tomato'] } },
    }),
    person('prince', {
      pose,
      mood: 'bored',
      slots: { frog: { icon: 'frog', at: 'face', size: 150 } },
      acts: { at_2: { ...happy, hides: ['frog'] }, at_win3: { ...happy, shows: ['frog'] } },
    }),
    person('captain', { pose, mood: 'sad', slots: { fare: ticket }, acts: { at_3: happy } }),
    person('doctor', {
      pose,
      mood: 'shy',
      slots: { bone: { icon: 'bone', at: 'handRight', size: 110 } },
      acts: { at_4: happy },
    }),
    person('groom', {
      pose,
      mood: 'sad',
      slots: { flute: { icon: 'flute', at: 'handRight', size: 110, turn: 50, dy: 16, hidden: true } },
      acts: { at_7: { motion: 'peer', mood: 'kiss', shows: ['flute'] }, at_5: { ...happy, shows: ['flute'] } },
    }),
    person('scholar', { pose, mood: 'sad', slots: { post: letter }, acts: { at_6: happy } }),
  ],
  sits: 'nv2 nan1 nv4 nan2 nv6 nan3 nv1 nan4 nv3 nan5 nv5 nan6',
});

/** Couples that have found each other. */
const found = { brought: ['', '刚认出来，别再换了'], else: ['', '别看了，我们在约会'] } as const;
const together = {
  after_1: { nv1: found, nan1: found },
  after_2: { nv2: found, nan2: found },
  after_3: { nv3: found, nan3: found },
  after_4: { nv4: found, nan4: found },
  after_5: { nv5: found, nan5: found },
  after_6: { nv6: found, nan6: found },
} as const;

export default eventScene({
  id: 27387,
  name: '长椅上坐错人',
  title: '让六对情侣坐在一起',
  TimerNum: 180,
  levelType: '找茬',
  data: seats.data,
  view: { at: [0, 140], width: 740 },
  messageAt: [0, 352],
  bubbles: {},
  lines: {
    start: ['', '衣服配得挺好，人全坐错了'],
    wants_5: ['', '他没吹笛子，我哪认得出他'],
    win: ['', '路灯又要关了，谁都别动'],
    win2: ['', '坏了，你是谁呀'],
    win3: ['', '呱'],
  },
  vain: {
    nv1: ['', '他脸那么白，我得给他补补红的'],
    nv2: ['', '我把谁变绿了来着，得负责呀'],
    nv3: ['', '婚纱是租的，船票是真买的'],
    nv4: ['', '二十层床垫，还是硌得我腰疼'],
    nv5: ['', '一听见笛子，我就想跳舞'],
    nv6: ['', '海里捞着封信，字真好看'],
    nan1: ['', '我想来点红的，别的都没胃口'],
    nan2: ['', '呱，谁变的谁管，亲了没用'],
    nan3: ['', '船票送出去一张，人还没上船'],
    nan4: ['', '跳舞时有人喊腰疼，我记着呢'],
    before_7: { nan5: ['', '西装是借的，笛子还在抽屉里'] },
    nan6: ['', '信塞瓶子扔海里了，没写地址'],
    ...together,
    drawerBox: ['', '抽屉有点紧，按住别松手'],
    else: ['', '坐错了不要紧，他们会说在等谁'],
  },
  steps: [
    { id: 1, tips: '拖动护士到吸血鬼旁边', says: ['', '番茄给他，他感动得脸都红了'] },
    { id: 2, tips: '拖动女巫到青蛙脸的王子旁边', says: ['', '变回来了，她说先试用三天'] },
    { id: 3, tips: '拖动新娘到船长旁边', says: ['', '两张票，今晚就开船'] },
    { id: 4, tips: '拖动公主到医生旁边', says: ['', '病因找到了，豌豆在她自己手里'] },
    { id: 7, extra: true, tips: '长按抽屉，|拖动笛子给新郎', says: ['', '吹得一般，但是有人爱听'] },
    { id: 5, after: 7, tips: '拖动戴着蛇的女孩到新郎旁边', says: ['', '一曲没完，她缠上来了'] },
    { id: 6, tips: '拖动美人鱼到书生旁边', says: ['', '没写地址，全海的鱼都看过了'] },
  ],
  game: {
    /** The hearts count the couples; the flute is a step, but no couple. */
    park: picture(backdrop('park', 'evening'), { has: SHOWS_COUNT }),
    lawn: eveningLawn,
    lamp: picture(drawProp('streetLamp', { on: 1 }), { stands: [0, -190], size: 360 }),
    chairRoot: seats.chairRoot,
    places: seats.places,
    roles: seats.guests,
    marks: seats.marks,
    drawer: picture('drawers', { stands: [-230, -655], size: 170 }),
    drawerOpen: picture(drawProp('drawers', { open: 1 }), { stands: [-230, -655], size: 170, hidden: true }),
    drawerBox: touched([170, 170], { at: [-230, -570] }),
    fluteBox: carried('icon:flute', { at: [-230, -495], size: 110, hidden: true }),
    after_win2: group({ before_win3: cover({ opacity: 200 }) }, { hidden: true }),
  },
});
