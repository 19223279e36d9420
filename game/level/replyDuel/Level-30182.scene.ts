// A director has him play a tree, a stone and a kettle, and he convinces. For the last part he needn't act: it is somebody who has not been paid.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 30182,
  name: '说啥演啥',
  title: '导演说啥就演啥',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    yan_talk: { ...leftTalk('man'), who: 'yan' },
    dao_talk: { ...rightTalk('man'), who: 'dao' },
    kuai_talk: { at: [0, 205], voice: 'woman', who: 'last' },
  },
  asks: 'dao_talk',
  replies: 'yan_talk',
  lines: {
    '10001': ['dao_talk', '群演站好，我说啥你演啥'],
    '10002': ['dao_talk', '你去演盒饭吧，在那边排队'],
    '10003': ['dao_talk', '太真了，你怎么演得这么真'],
    '10003_2': ['kuai_talk', '导演，他三个月没领钱了'],
  },
  steps: [
    {
      asks: '先来棵树，风来了',
      replies: [
        ['沙沙沙', '沙沙沙，鸟别拉我头上，沙沙沙', '好，这树有生活'],
        ['我站着', '我站着不动', '风来了你不动，那是电线杆'],
        ['哗啦啦', '哗啦啦，我倒了', '让你演树，没让你演柴火'],
      ],
    },
    {
      asks: '再来块石头，有人坐你',
      replies: [
        ['一声不吭', '嗯，我沉得住气', '好，石头就得沉得住气'],
        ['哎哟', '哎哟，好重', '石头不会哎哟'],
        ['谢谢光临', '谢谢，下次再坐', '你是石头，不是出租车'],
      ],
    },
    {
      asks: '一壶水，快开了',
      replies: [
        ['咕噜呜', '咕噜，咕噜噜，呜', '关火，谁去关下火'],
        ['我很热', '啊，我好热', '水不说热，水说咕噜'],
        ['我凉了', '我已经凉了', '那是上一场的水'],
      ],
    },
    {
      asks: '一只猫，鱼被拿走了',
      replies: [
        ['回头看一眼', '喵，我不稀罕，喵，还给我', '高级，有面子，又有鱼'],
        ['大哭', '哇，我的鱼', '那是小孩丢了糖'],
        ['汪汪', '汪，汪汪', '串戏了，你是猫'],
      ],
    },
    {
      asks: '最后一个，演领不到工资的人',
      replies: [
        ['看着您', '导演，您看我像不像', '像，眼里有泪，嘴角有泡面'],
        ['哈哈大笑', '哈哈哈，又没发工资', '没有体验过生活吧'],
        ['我会演有钱', '我演有钱人行吗', '那得加钱，你没有'],
      ],
    },
  ],
  game: {
    stage: picture(backdrop('stage')),
    yan: figure(person('man', { wears: 'rags', hair: 'messy', slots: STRUCK, acts: DUEL }), ON_LEFT),
    dao: figure(
      person('man', {
        wears: 'trenchCoat',
        slots: {
          ...STRUCK,
          mao: { look: 'topHat' },
          mo: { look: 'sunglasses' },
          laba: { icon: 'megaphone', at: 'handRight', size: 120 },
        },
        acts: DUEL,
      }),
      ON_RIGHT,
    ),
    last: figure(
      person('woman', {
        wears: 'suit',
        hair: 'bun',
        slots: { zhang: { icon: 'ledger', at: 'handRight', size: 90 } },
        acts: { animation1: { motion: 'talk', mood: 'neutral' } },
      }),
      BETWEEN,
    ),
  },
});
