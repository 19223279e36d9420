// All day people shout at the clerk of the complaints window, and he stays calm and guesses what they want. The glass is soundproof. Then somebody opens it.

import { person } from '../../../art/index.ts';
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
import { leftTalk, ON_LEFT, PAIR, rightTalk, VISITING } from './replyDuel.scene.ts';

const acts = {
  animation: { motion: 'shout', mood: 'angry' },
  animation1: { motion: 'talk', mood: 'happy' },
  animation2: { motion: 'nod', mood: 'joy' },
  animation4: { motion: 'stomp', mood: 'angry' },
} as const;

export default conversation({
  id: 31308,
  name: '排队来找我吵',
  title: '看动作猜他要投诉什么',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  teller: 'man',
  messageAt: [0, 290],
  bubbles: {
    nan_talk: { ...leftTalk('man', 120), who: 'nan' },
    ke_talk: { ...rightTalk('man', 120), who: 'visitors' },
  },
  asks: '',
  replies: 'nan_talk',
  lines: {
    '10001': ['nan_talk', '投诉窗口，我这三年没跟人红过脸'],
    '10002': ['ke_talk', '你点什么头，我说的是你'],
    '10003': ['ke_talk', '你这玻璃，怎么是隔音的'],
    '10003_2': ['nan_talk', '关上，快关上，原来他们在骂我'],
  },
  steps: [
    {
      asks: '他举着鞋，指着鞋底',
      replies: [
        ['鞋底开胶', '鞋底开胶了是吧，给您换双新的', ['ke_talk', '对对对，他怎么知道']],
        ['鞋很好看', '您这鞋真好看', ['ke_talk', '好看，好看它张嘴干嘛']],
        ['想打我', '有话好说，别拿鞋打我', ['ke_talk', '我还没想到，谢谢提醒']],
      ],
    },
    {
      asks: '她从面里拎出一根头发',
      replies: [
        ['面里有头发', '面里有头发，给您免单，再送根头绳', ['ke_talk', '服务真好，头绳要红的']],
        ['想剪头发', '您想剪头发，出门左转', ['ke_talk', '这是剪头发的问题吗']],
        ['面太长', '面太长了，给您剪短点', ['ke_talk', '短的那根是你的']],
      ],
    },
    {
      asks: '他捂着耳朵，又指指楼上',
      replies: [
        ['楼上太吵', '楼上太吵，我给他们送双棉拖鞋', ['ke_talk', '还是你懂我，两双']],
        ['耳朵疼', '耳朵疼，您去挂个号', ['ke_talk', '他们跳绳，我挂号，凭什么']],
        ['想上楼', '上楼请坐电梯', ['ke_talk', '我上去跟他们一起跳吗']],
      ],
    },
    {
      asks: '大娘指着你说，脸都红了',
      replies: [
        ['您夸我呢', '哎呀，您别夸我了，应该的', ['ke_talk', '我夸你，夸得我嗓子都冒烟了']],
        ['您热了', '您热了吧，我给您扇扇', ['ke_talk', '越扇越来气']],
        ['您唱得好', '唱得真好，再来一个', ['ke_talk', '好，再来一个，你听着']],
      ],
      deed: ['ke_talk', '喂，喂，现在听得见了吧'],
      tips: '右滑玻璃窗',
    },
  ],
  game: {
    office: picture(backdrop('office')),
    nan: figure(person('clerk', { mood: 'happy', slots: STRUCK, acts: DUEL }), ON_LEFT),
    visitors: group({
      r1: figure(
        person('man', { wears: 'hoodie', slots: { xie: { icon: 'running-shoe', at: 'handRight', size: 110 } }, acts }),
        VISITING,
      ),
      r2: figure(
        person('woman', {
          wears: 'blouseAndSkirt',
          slots: { mian: { icon: 'steaming-bowl', at: 'handRight', size: 110 } },
          acts,
        }),
        VISITING,
      ),
      r3: figure(person('oldMan', { acts: { ...acts, animation: { motion: 'coverEars', mood: 'angry' } } }), VISITING),
      r4: figure(
        person('oldWoman', { mood: 'angry', acts: { ...acts, animation: { motion: 'point', mood: 'angry' } } }),
        VISITING,
      ),
    }),
    imgNode: group({ boli_box: touched('windowFrame', { at: [190, -190], size: [350, 560], opacity: 130 }) }),
    hearts: hearts(3, [0, 395]),
  },
});
