// The headmaster has written the notice himself, in a hurry, and the wind has taken the wood out
// of his school. His pupils know what that costs. The wind has carried off a piece of the school.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const writes = {
  hair: 'balding',
  slots: { glasses: { look: 'glasses' }, pen: { icon: 'pencil', at: 'handRight', size: 90 } },
  acts: { animation: 'write' },
} as const;
const ending = {
  room: picture(backdrop('classroom')),
  girl: figure(person('schoolgirl', { mood: 'smug', acts: { animation: 'crossArms' } }), { at: [180, -480] }),
  head: figure(person('boss', { ...writes, mood: 'shy' }), { at: [-170, -480] }),
};

export default typoHuntScene({
  id: 29372,
  name: '校长写错字了',
  title: '改好校长的通知',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '【桶→通】知',
    '【名→各】位同学：下周五学校【拳→举】行【远→运】动会。',
    '请自带水【坏→杯】和【牛→午】饭，不许带零【良→食】，饮料【兔→免】费。',
    '入场请【徘→排】队，不要大声【宣→喧】哗，垃圾扔进垃圾【捅→桶】。',
    '【拨→拔】河比【寒→赛】第一名，奖【历→励】西瓜三个。',
    '【尺→迟】到的同学留下【归→扫】操场，共建良好《交<木风→校风》。',
  ],
  says: [
    '通知，不是一桶知识',
    '各位，又不是在点名',
    '举行，不用动拳头',
    '运动会，不远，就在操场',
    '水杯，坏的留在家',
    '午饭，牛自己吃草',
    '零食，没收了我替你们吃',
    '免费，兔子要收钱',
    '排队，不许来回徘徊',
    '喧哗，只有我能宣布',
    '垃圾桶，别拿手捅',
    '拔河，拨是拨不动的',
    '比赛，不比谁更冷',
    '奖励，历史书我留着',
    '迟到，我也差点迟到',
    '扫操场，扫完才能归队',
  ],

  wrong: ['这个字没错，我查过字典', '也没错，我是校长', '运动会取消，改成写字比赛'],
  bubbles: { talkEnd: { at: [150, 0], tail: 'right', voice: 'girl' } },
  helper: { who: ['fan', { at: [-190, -592], size: 140 }], way: 'left' },
  lines: {
    start: ['', '我亲自写的，应该没有错字'],
    part1: ['', '校风，是风把木刮跑了'],
    end: ['talkEnd', '校长，错字抄五十遍，放学前交'],
  },
  messageAt: [-100, -470],
  element: { head: figure(person('boss', { ...writes, mood: 'smug' }), { at: [262, -890], scale: [-1, 1] }) },
  endPage: ending,
  game: { place: picture(backdrop('office')) },
});
