// A party where everybody has come as a ghost, and nine need no costume. They are asked to step out, and the prize for the best ghost goes to somebody in a sheet.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const ghosts = [person('ghost'), person('ghost', { hair: 'bob' }), person('ghost', { hair: 'twinTails' })];

export default lookAlikes({
  id: 29593,
  name: '找出其中的诡',
  title: '找出其中的诡',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '真诡',
  voice: 'woman',
  known: '你是怎么发现我的',
  denied: '不是的，我不是诡',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'man' },
    talk2: { at: [-170, 152], voice: 'ghost' },
  },
  lines: {
    start: ['talk1', '化装舞会，大家都扮女诡'],
    start2: ['talk1', '有九位没化装，直接来的'],
    wrong: ['talk1', '这位是会计，你看她多累'],
    wrong_2: ['talk1', '粉掉了三斤，底下是活的'],
    wrong_3: ['talk1', '把活人赶出去了，外面更黑'],
    lose: ['talk1', '灯灭了，谁牵着我的手'],
    trapped: ['talk1', '都在自拍，有几张拍不出来'],
    win: ['talk1', '真的都请出来了，开始颁奖'],
    win2: ['talk1', '最像诡的，是这位床单'],
    win3: ['talk2', '我当了三百年，输给一条床单'],
  },
  fakes: ghosts,
  reals: ghosts,
  tests: [
    {
      what: ['rice', '米饭'],
      fake: ['eat', 'happy', '我吃冒出来的那个热气'],
      real: ['no', 'worried', '给根吸管，口红刚画好'],
      caught: '热气管饱，就是容易飘',
    },
    {
      what: ['icon:thermometer', '温度计'],
      fake: ['give', 'shy', '它结冰了，不好意思'],
      real: ['shake', 'dizzy', '这身不透气，快四十了'],
      caught: '夏天来我这坐，省电',
    },
    {
      what: ['icon:eye', '假眼珠'],
      fake: ['no', 'happy', '不用，我的能自己拿下来'],
      real: ['crawl', 'worried', '掉地上了，都别动，八十一对'],
      caught: '你拿反了，那是左眼',
    },
    {
      what: ['icon:mirror', '镜子'],
      fake: ['wave', 'worried', '喂，里面怎么没开灯'],
      real: ['scared', 'scared', '妈耶，哦，是我'],
      caught: '有人的时候，它还挺亮',
    },
    {
      what: ['icon:garlic', '大蒜'],
      fake: ['think', 'bored', '那是隔壁部门怕的，不归我'],
      real: ['coverEyes', 'disgusted', '拿走，一会还要跟人跳舞'],
      caught: '我们部门怕加班',
    },
    {
      what: ['icon:toothbrush', '牙刷'],
      fake: ['give', 'happy', '牙在盒子里，你帮我刷吧'],
      real: ['no', 'angry', '黑牙是画的，五十块一颗'],
      caught: '刷完放回去，按大小个排',
    },
    {
      what: ['ingot', '纸元宝'],
      fake: ['clap', 'joy', '发工资了？谢谢老板'],
      real: ['throw', 'bored', '道具，买不了奶茶'],
      caught: '年终奖什么时候烧',
    },
    {
      what: ['comb', '梳子'],
      fake: ['give', 'neutral', '头你拿去梳，梳好给我送来'],
      real: ['push', 'scared', '别拽，假发是租的'],
      caught: '后脑勺那边也梳梳，我看不见',
    },
    {
      what: ['icon:microphone', '话筒'],
      says: ['talk1', '叫一声，吓吓大家'],
      fake: ['haunt', 'shy', '呜，行吗，我怕吵到邻居'],
      real: ['shout', 'angry', '啊啊啊啊啊，还我命来'],
      caught: '叫那么大声，多没礼貌',
    },
  ],
  trap: ['icon:mobile-phone', '手机', '你已游戏失败，手机不能拖给女人'],
  game: {
    place: picture(backdrop('hauntedHouse', 'night')),
    mainSk: figure(
      person('man', {
        wears: 'suit',
        color: 'orange',
        slots: { hat: { look: 'partyHat' }, mai: { icon: 'microphone', at: 'handRight', size: 70 } },
        acts: { at_win: { motion: 'happy', mood: 'joy' }, at_win2: { motion: 'point', mood: 'joy' } },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win2: figure(
      person('woman', {
        wears: 'evening',
        color: 'white',
        slots: { bei: { icon: 'trophy', at: 'handRight', size: 110 } },
        acts: { animation: { motion: 'happy', mood: 'joy' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: figure(person('ghost', { acts: { animation: { motion: 'cry', mood: 'cry' } } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
