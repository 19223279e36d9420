// The boss rings up with his camera on, and she is in bed. Each answer wins a moment, and then she changes in a second, down to the belt. He stands up: so has he.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 31615,
  name: '一秒大变身',
  title: '别让老板看出你在床上',
  loses: { at: 3, inTheEnd: true, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    ban_talk: { ...rightTalk('man', 170), who: 'ban' },
  },
  asks: 'ban_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['ban_talk', '小刘，视频会议，你的摄像头怎么黑的'],
    '10002': ['ban_talk', '你背后那个枕头，比你精神'],
    '10003': ['ban_talk', '很好，很专业，我去倒杯水'],
    '10003_2': ['nv_talk', '老板，您下面怎么也是睡裤'],
  },
  steps: [
    {
      asks: '开一下摄像头，大家都等着',
      replies: [
        ['网卡了', '老板，我这边，卡，卡，卡了', '哦，那你慢，慢，慢点说'],
        ['我没穿好', '我还没穿好衣服', '现在九点半了'],
        ['马上', '马上就开', '开了，你头上是发卷吗'],
      ],
    },
    {
      asks: '我怎么听见打呼的声音',
      replies: [
        ['打印机', '是打印机，在打您要的报告', '报告打得，还挺有节奏'],
        ['我老公', '是我老公', '他也在会上吗'],
        ['是您', '是您那边的吧', '全公司都听见了，是你'],
      ],
    },
    {
      asks: '还有嗑瓜子的声音',
      replies: [
        ['在敲键盘', '我在敲键盘，记您的重点', '好，记得香，我是说记得好'],
        ['您要吃吗', '您要不要来点', '什么味的，不对'],
        ['是老鼠', '有只老鼠', '它也在会上吗'],
      ],
    },
    {
      asks: '网好了吧，三，二，一，开',
      replies: [
        ['等一下', '等一下，再等一下', '开了，你果然在床上'],
        ['电脑坏了', '电脑冒烟了', '我看见了，是你的面在冒烟'],
        ['我请假', '我请个假', '请假得开摄像头'],
      ],
      deed: ['ban_talk', '哎哟，今天穿得真精神'],
      tips: '上滑被子，拖动西装给女人',
    },
  ],
  game: {
    bedroom: picture(backdrop('room')),
    bed: picture('bed', { stands: [-140, -280], size: 420 }),
    dian: picture('computer', { at: [195, -10], size: 330 }),
    ban: figure(person('boss', { pose: 'desk', slots: { ...STRUCK, glasses: { look: 'glasses' } }, acts: DUEL }), {
      at: [195, -90],
      scale: 0.46,
    }),
    nvren: area([230, 430], { at: [-185, -220] }),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        hair: 'bun',
        mood: 'worried',
        slots: {
          ...STRUCK,
          xi: { wear: 'coat', color: 'navy', collar: 'white', hidden: true },
          tao: { icon: 'necktie', at: 'neck', size: 90, hidden: true },
          curl: { look: 'curlersHat' },
        },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    imgNode: group({
      xizhuang_box: carried('suit', { at: [150, -400], size: 130, hidden: true }),
      bei_box: touched('quilt', { at: [150, -420], size: 190 }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
