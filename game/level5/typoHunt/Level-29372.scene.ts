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
    '通知',
    '各位同学：下周五比谁腿快，尤【期→其】是迟到的那几位。请老【头→实】排队，听【找→我】口令，老师【他→也】一样。',
    '【下→不】许带零食，【相→想】吃可以交给校长。水杯打【井→开】检查，奶茶一律【云→运】到校长室。绳子别乱【功→动】，赢的班【合→会】有西瓜。',
    '加油跟着【找→我】喊，【抱→跑】错方向【木→不】算。哨响再【冻→动】，吹完【子→了】别停，冲【牙→呀】！共建良好《交<木风→校风》。',
  ],
  says: [
    '尤其，过期的假条不算',
    '老实点，头别乱转',
    '听我的，别找班长',
    '也一样，他们跑得更慢',
    '不许，下回也不许',
    '想吃，我来替你们想',
    '打开，不用打井',
    '运到校长室，少糖的放前面',
    '别乱动，动了不算立功',
    '会有西瓜，合起来三个',
    '跟着我，嗓子我有',
    '跑错，抱着跑也不算',
    '不算，站成木头也不算',
    '再动，别冻在起点',
    '吹完了，孩子们就跑',
    '冲呀，谁也不许连着念红圈',
  ],

  wrong: ['这个字没错，我查过字典', '也没错，我是校长', '运动会取消，改成写字比赛'],
  bubbles: { talkEnd: { at: [150, 0], who: 'girl', tail: 'right' } },
  helper: { who: ['fan', { at: [-190, -592], size: 140 }], way: 'left' },
  vain: { before_part1: { helper: ['', '风扇往左推，木头就跑了'] } },
  lines: {
    start: ['', '我亲自写的，应该没有错字'],
    part1: ['', '校风，是风把木刮跑了'],
    end: ['talkEnd', '校长，错字抄五十遍，放学前交'],
    end2: ['talkEnd', '圈里那句我念了，您跑第一棒'],
  },
  messageAt: [-100, -470],
  element: { head: figure(person('boss', { ...writes, mood: 'smug' }), { at: [262, -890], scale: [-1, 1] }) },
  endPage: ending,
  game: { place: picture(backdrop('office')) },
});
