// She is late for her own exhibition, and a long queue stands at the door. A kind word opens it a little each time. All of them are waiting for her.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk, VISITING } from './replyDuel.scene.ts';

const acts = {
  animation1: { motion: 'talk', mood: 'bored' },
  animation2: { motion: 'happy', mood: 'joy' },
  animation4: { motion: 'crossArms', mood: 'angry' },
} as const;

export default conversation({
  id: 31576,
  name: '一路夸到门口',
  title: '夸得排队的人让路',
  loses: { at: 1, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman', 120), who: 'nv' },
    dui_talk: { ...rightTalk('woman', 120), who: 'visitors' },
  },
  asks: 'dui_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '画展要开门了，得让大家放我过去'],
    '10002': ['dui_talk', '后面排着去，插队的都没好画看'],
    '10003': ['dui_talk', '等半天了，画家怎么还不来'],
    '10003_2': ['nv_talk', '我就是，我刚从队尾夸过来的'],
  },
  steps: [
    {
      asks: '干嘛，我排了两小时了',
      replies: [
        ['帽子好看', '您这帽子，比里面挂的都好看', '是吗，那你往前站，多看两眼'],
        ['让一让', '让一让', '我也想让一让，谁让我呀'],
        ['您辛苦了', '您辛苦了', '知道辛苦，你去后面辛苦'],
      ],
    },
    {
      asks: '别挤，我孩子在这儿呢',
      replies: [
        ['像您一样俊', '这孩子眼睛随您，鼻子也会挑', '哎哟，宝贝，给阿姨让个路'],
        ['孩子真吵', '孩子有点吵', '你小时候不吵吗'],
        ['几岁了', '孩子几岁了', '三岁，会排队，你呢'],
      ],
    },
    {
      asks: '我手机没电了，心情不好',
      replies: [
        ['您气质真好', '现在还看风景的人，一看就是艺术家', '艺术家，那当然，您先请'],
        ['我有电', '我手机满电', '你故意的吧'],
        ['别玩了', '少玩点手机好', '你管我'],
      ],
    },
    {
      asks: '你谁呀，我是保安',
      replies: [
        ['站得真直', '您站这儿，比门口那尊雕像还精神', '雕，雕像，哪有，您请您请'],
        ['我是画家', '我就是画家', '今天来了八个画家了'],
        ['快开门', '快开门', '到点才开，画家没来'],
      ],
    },
  ],
  game: {
    hall: picture(backdrop('hallway', 'festive')),
    nv: figure(
      person('woman', {
        wears: 'evening',
        hair: 'bob',
        mood: 'worried',
        slots: { ...STRUCK, brush: { icon: 'paintbrush', at: 'handRight', size: 120 } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    visitors: group({
      r1: figure(person('oldWoman', { wears: 'trenchCoat', slots: { hat: { look: 'topHat' } }, acts }), VISITING),
      r2: figure(person('mother', { slots: { baby: { look: 'scarf' } }, acts }), VISITING, {
        kid: figure(person('girl', { mood: 'bored' }), { at: [115, 0], scale: 0.8 }),
      }),
      r3: figure(
        person('man', {
          wears: 'hoodie',
          hair: 'tangled',
          slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 84 } },
          acts,
        }),
        VISITING,
      ),
      r4: figure(person('policeman', { acts }), VISITING),
    }),
  },
});
