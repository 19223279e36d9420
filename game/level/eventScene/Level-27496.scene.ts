// Blind dates on numbered benches. Nobody wears a number, but everybody has one in his nickname. The matchmaker has none.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { benches } from './changePlaces.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { lawn } from './lawn.scene.ts';

const pose = 'sit';
const hidden = true;
const glad = { motion: 'happy', mood: 'love' } as const;
const plate = drawing(
  () => rect(0, 0, 110, 38, '#b9b0d6', 10) + rect(0, 0, 110, 33, '#fff6e0', 10),
  () => ({ x: 0, y: 0, width: 110, height: 38 }),
);
const badge = (name: string) => ({
  [`badge_${name}`]: picture(plate, { at: [0, 46] }, { name: words(name, { letters: 24 }) }),
});

const seats = benches<'clothBox' | 'headBox'>({
  girls: [
    [person('woman', { pose, color: 'pink', acts: { at_1: glad } }), badge('一见钟情')],
    [person('teacher', { pose, acts: { at_2: glad } }), badge('二胡')],
    [
      person('woman', { pose, wears: 'blouseAndSkirt', color: 'navy', hair: 'ponytail', acts: { at_3: glad } }),
      badge('三好学生'),
    ],
    [person('woman', { pose, wears: 'sundress', color: 'green', hair: 'wavy', acts: { at_4: glad } }), badge('四季豆')],
    [
      person('woman', { pose, wears: 'hoodie', color: 'red', hair: 'bob', mood: 'hungry', acts: { at_5: glad } }),
      badge('五花肉'),
    ],
    [person('maid', { pose, wears: 'cardigan', color: 'gold', hair: 'bun', acts: { at_6: glad } }), badge('六六大顺')],
  ],
  boys: [
    [person('clerk', { pose, mood: 'angry', acts: { at_1: glad } }), badge('独苗')],
    [person('worker', { pose, mood: 'happy', acts: { at_2: glad } }), badge('双黄蛋')],
    [person('man', { pose, skin: 'red', mood: 'shy', acts: { at_3: glad } }), badge('三分熟')],
    [person('father', { pose, mood: 'neutral', hair: 'slick', acts: { at_4: glad } }), badge('桌子腿')],
    [
      person('man', { pose, wears: 'suit', color: 'purple', hair: 'messy', mood: 'joy', acts: { at_5: glad } }),
      { ...badge('五音不全'), before_8: group({ clothBox: touched('handkerchief', { at: [0, 48], size: 110 }) }) },
    ],
    [
      person('man', { pose, wears: 'hoodie', color: 'teal', mood: 'scared', acts: { at_6: glad } }),
      { ...badge('六神无主'), before_9: group({ headBox: touched('carton', { at: [0, 90], size: [112, 160] }) }) },
    ],
  ],
  sits: 'nv2 nan4 nv4 nan6 nv6 nan1 nv1 nan3 nv5 nan2 nv3 nan5',
  numbered: true,
});

const matchmaker = person('beauty', {
  color: 'red',
  mood: 'smug',
  slots: { horn: { icon: 'megaphone', at: 'handRight', size: 110 } },
});
const sweeper = person('farmer', { mood: 'shy', slots: { broom: { icon: 'broom', at: 'handLeft', size: 150 } } });

export default eventScene({
  id: 27496,
  name: '公园长椅配对',
  title: '按外号坐到对应编号的长椅',
  TimerNum: 180,
  levelType: '动脑',
  data: seats.data,
  view: {
    at: [0, -35],
    width: 620,
    of: {
      park0: picture(backdrop('park')),
      bench0: picture('bench', { stands: [0, -200], size: 560 }),
      she0: figure(person('woman', { pose, color: 'pink', mood: 'worried' }), { at: [-130, -200], scale: 0.9 }),
      he0: figure(person('man', { pose, wears: 'hoodie', color: 'teal', mood: 'scared' }), {
        at: [130, -200],
        scale: 0.9,
      }),
      box0: picture('carton', { at: [130, -75], size: [210, 200] }),
    },
  },
  messageAt: [0, 352],
  bubbles: { nv7_talk: { at: [-120, -420], who: ['zu7', 'nv7Sk'] } },
  goes: { 7: { nv7_talk: [100, -400] } },
  lines: {
    wants_5: ['', '手绢挡着名字，谁知道他是谁'],
    wants_6: ['', '箱子里是人吗，出来见一面'],
    otherSide: ['', '坐腿上太快了，女左男右'],
    wrong: ['', '两个人都说，不是这张椅子'],
    win: ['', '今天成了七对，红娘也没浪费'],
    win2: ['', '说好了，扫把也算彩礼'],
  },
  vain: {
    before_7: { nan7: ['', '扫了八年地，还是不敢过去找她'] },
    nv7: ['nv7_talk', '我撮合了三百对，自己没空'],
    clothBox: ['', '敲两下我才掀，名字不好听'],
    headBox: ['', '你按住箱子，我才敢出来'],
    after_1: { after_2: { after_3: { after_4: { after_5: { after_6: { else: ['', '都成对了，就剩红娘'] } } } } } },
    else: [
      ['', '名字里没写几的，想想它有几个'],
      ['', '男生女生都得坐对'],
    ],
  },
  steps: [
    { id: 1, tips: '拖动一见钟情和独苗到1号长椅', says: ['', '一见钟情，他妈妈都喊儿媳了'] },
    { id: 2, tips: '拖动二胡和双黄蛋到2号长椅', says: ['', '她说会拉琴，他说他听两遍'] },
    { id: 3, tips: '拖动三好学生和三分熟到3号长椅', says: ['', '他脸红成这样，再聊就全熟了'] },
    { id: 4, tips: '拖动四季豆和桌子腿到4号长椅', says: ['', '豆上桌了，可桌子只有一条腿'] },
    { id: 8, extra: true, tips: '双击手绢', says: ['', '五音不全，那我不唱了行吧'] },
    { id: 5, after: 8, tips: '拖动五花肉和五音不全到5号长椅', says: ['', '他说要唱歌，她说先去吃肉'] },
    { id: 9, extra: true, tips: '长按纸箱', says: ['', '外面人好多，我能回去吗'] },
    { id: 6, after: 9, tips: '拖动六六大顺和六神无主到6号长椅', says: ['', '他没主意，她连娃名都起好了'] },
    { id: 7, tips: '拖动红娘给扫地的男人', says: ['nv7_talk', '等等，这对是谁配的，还挺准'] },
  ],
  game: {
    park: picture(backdrop('park')),
    lawn,
    chairs: seats.chairRoot,
    places: seats.places,
    templeRoot: seats.guests,
    numbers: seats.numbers,
    marks: seats.marks,
    lblWrong: words('', { letters: 28, color: '#ffffff', rim: '#4a3558' }, { at: [0, -640], opacity: 0 }),
    nan7: figure(sweeper, { at: [230, -655], scale: 0.44 }),
    nv7: carried(
      undefined,
      { at: [-230, -655], size: [110, 240], anchor: [0.5, 0] },
      {
        nv7Sk: figure(matchmaker, { at: [0, 0], scale: 0.44 }),
      },
    ),
    after_7: group(
      {
        zu7: figure(matchmaker, { at: [88, -655], scale: 0.44 }),
        love: picture('hearts', { at: [158, -430], size: 90 }),
      },
      { hidden },
    ),
  },
});
