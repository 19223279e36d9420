// A boy holds the remote control out of the window until his demands are met. His mother negotiates, and then she finds the button on the television.

import { drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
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
  id: 25821,
  name: '歹徒你冷静点',
  title: '救出被绑架的遥控器',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    ma_talk: { ...leftTalk('woman'), who: 'ma' },
    wa_talk: { ...rightTalk('boy', 130), who: 'wa' },
  },
  asks: 'wa_talk',
  replies: 'ma_talk',
  lines: {
    '10001': ['wa_talk', '别过来，遥控器在我手上'],
    '10002': ['wa_talk', '谈不拢了，它和我看动画片到天黑'],
    '10003': ['wa_talk', '原来电视上有按钮，我白绑了'],
    '10003_2': ['ma_talk', '作业在桌上，谈判专家送你去'],
  },
  steps: [
    {
      asks: '我要一根冰棍，不然扔下去',
      replies: [
        ['先给半根', '先给半根，放人再给另一半', '行，你先放桌上，退后'],
        ['你敢', '你敢扔，我把你也扔下去', '哇，她威胁人质'],
        ['给两根', '别激动，给你两根', '那我要三根'],
      ],
    },
    {
      asks: '再来二十集动画片',
      replies: [
        ['电池快没电', '遥控器快没电了，它撑不了二十集', '啊，那先救它还是先看'],
        ['没问题', '没问题，都给你', '太容易了，我要四十集'],
        ['一集都没有', '一集都没有', '那就同归于尽'],
      ],
    },
    {
      asks: '我还要取消今天的作业',
      replies: [
        ['老师在路上', '这事我做不了主，老师在来的路上', '别叫老师，这是咱俩的事'],
        ['可以', '可以，妈妈帮你写', '字要写丑点，不然老师看得出来'],
        ['想得美', '想得美', '那遥控器也想去楼下看看'],
      ],
    },
    {
      asks: '我饿了，谈判先暂停',
      replies: [
        ['开饭了', '红烧排骨好了，一只手可拿不了碗', '我，我用脚拿遥控器'],
        ['不许吃', '放了人质才许吃', '我有骨气，我不饿，咕噜'],
        ['喂你吃', '妈妈喂你吃', '啊，张嘴了，手可没松'],
      ],
    },
    {
      asks: '最后一次，答应我所有条件',
      replies: [
        ['我答应', '我答应，全都答应', '写保证书，按手印'],
        ['我叫你爸', '我叫你爸来', '爸爸跟我是一伙的'],
        ['我数三下', '我数三下，一，二，二点五', '二点六，二点七'],
      ],
      deed: ['ma_talk', '不用谈了，电视上自己有开关'],
      tips: '点击电视上的红色按钮',
    },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    window: picture(drawProp('window', { open: 1 }), { at: [255, 30], size: 220 }),
    tv: picture(drawProp('television', { on: 1 }), { at: [-240, 245], size: 210 }),
    off: picture('television', { at: [-240, 245], size: 210, hidden: true }),
    ma: figure(person('mother', { slots: STRUCK, acts: DUEL }), ON_LEFT),
    wa: figure(
      person('boy', {
        mood: 'smug',
        slots: { ...STRUCK, remote: { icon: 'draw:remote', at: 'handRight', size: 90 } },
        acts: DUEL,
      }),
      { at: [175, -465], scale: [-1.3, 1.3] },
    ),
    imgNode: group({ anniu_box: touched('icon:red-circle', { at: [-165, 165], size: 62 }) }),
    hearts: hearts(3, [0, 395]),
  },
});
