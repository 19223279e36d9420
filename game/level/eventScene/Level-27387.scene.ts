// The lamps in the park went out after the fancy-dress ball, and everybody sat down beside a stranger.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, picture, SHOWS_COUNT } from '../../../workshop/kit/index.ts';
import { benches } from './changePlaces.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { eveningLawn } from './lawn.scene.ts';

const pose = 'sit';
const happy = { motion: 'hug', mood: 'love' } as const;
const seats = benches({
  girls: [
    person('bride', { pose, mood: 'worried', acts: { at_1: happy } }),
    person('princess', { pose, mood: 'bored', acts: { at_2: happy } }),
    person('mermaid', { pose, mood: 'sad', acts: { at_3: happy } }),
    person('nurse', { pose, mood: 'worried', acts: { at_4: happy } }),
    person('consort', {
      pose,
      mood: 'sleepy',
      color: 'plum',
      slots: { snake: { icon: 'snake', at: 'neck', size: 110, dy: 30 }, tongue: { look: 'forkedTongue' } },
      acts: { at_5: happy },
    }),
    person('witch', { pose, mood: 'bored', acts: { at_6: happy } }),
  ],
  boys: [
    person('groom', { pose, mood: 'worried', acts: { at_1: happy } }),
    person('prince', {
      pose,
      mood: 'bored',
      slots: { frog: { icon: 'frog', at: 'face', size: 150 } },
      acts: { at_2: { ...happy, hides: ['frog'] } },
    }),
    person('captain', { pose, mood: 'sad', acts: { at_3: happy } }),
    person('doctor', { pose, mood: 'shy', acts: { at_4: happy } }),
    person('scholar', {
      pose,
      mood: 'sad',
      slots: { flute: { icon: 'flute', at: 'face', size: 110, dx: 20, dy: 40, hidden: true } },
      acts: { at_7: { motion: 'idle', mood: 'kiss', shows: ['flute'] }, at_5: { ...happy, shows: ['flute'] } },
    }),
    person('vampire', { pose, mood: 'smug', acts: { at_6: happy } }),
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
    wants_5: ['', '他没吹笛子，我哪认得出他'],
    win: ['', '路灯又要关了，谁都别动'],
    win2: ['', '坏了，你是谁呀'],
  },
  vain: {
    nv1: ['', '我今天结婚，他怎么不认识我'],
    nv2: ['', '我亲过一个绿的，亲完他就跑了'],
    nv3: ['', '不找王子，我找那个老撒网捞我的'],
    nv4: ['', '他写的情书，只有药店看得懂'],
    nv5: ['', '一听见笛子，我就想跳舞'],
    nv6: ['', '他怕晒，照镜子也照不出人'],
    nan1: ['', '戒指买了，人呢'],
    nan2: ['', '呱，谁亲我一下，我就能摘面具'],
    nan3: ['', '她身上有海的味道，准确说是鱼'],
    nan4: ['', '情书我写了三页，跟处方一样认真'],
    nan5: ['', '笛子锁抽屉里了，手痒'],
    nan6: ['', '天亮前我得回家，家教严'],
    ...together,
    drawerBox: ['', '抽屉有点紧，按住别松手'],
    else: ['', '点一点人，听听他们在等谁'],
  },
  steps: [
    { id: 1, tips: '拖动新娘到新郎旁边', says: ['', '婚都结了，还能坐错'] },
    { id: 2, tips: '拖动公主到青蛙脸的王子旁边', says: ['', '亲一口，青蛙没了，王子还在'] },
    { id: 3, tips: '拖动美人鱼到船长旁边', says: ['', '捞了三年鱼，就捞着她一个'] },
    { id: 4, tips: '拖动护士到医生旁边', says: ['', '原来情书上写的是，多喝热水'] },
    { id: 7, extra: true, tips: '长按抽屉，拖动笛子给书生', says: ['', '吹得一般，但是有人爱听'] },
    { id: 5, after: 7, tips: '拖动戴着蛇的女孩到书生旁边', says: ['', '一曲没完，她缠上来了'] },
    { id: 6, tips: '拖动女巫到吸血鬼旁边', says: ['', '她请他喝番茄汤，他感动哭了'] },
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
    after_win2: cover({ opacity: 200, hidden: true }),
  },
});
