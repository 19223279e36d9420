// The extras are to look as if they had not eaten for three days, and the drumstick of the next scene is gone. Nine have eaten of it. It has been in eight films, and is made of plastic.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const extras = [
  person('beggar'),
  person('poorGirl'),
  person('man', { wears: 'rags', hair: 'tangled', mood: 'sad', slots: { dirt: { look: 'dirty' } } }),
];

export default lookAlikes({
  id: 29800,
  name: '谁偷吃了鸡腿',
  title: '找出九个偷吃的群演',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '吃过了',
  voice: 'man',
  known: '你怎么知道我偷吃了',
  denied: '我真的是冤枉呀',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'man', mood: 'angry' },
    talk2: { at: [170, 152], tail: 'right', voice: 'woman' },
    talk3: { at: [-170, 152], voice: 'man' },
  },
  lines: {
    start: ['talk1', '停，道具鸡腿呢'],
    start2: ['talk1', '你们演的是饿三天，谁在打嗝'],
    wrong: ['talk1', '他是真饿，把剧本第三页吃了'],
    wrong_2: ['talk1', '别赶他，他肚子叫得多有感情'],
    wrong_3: ['talk1', '好演员让你气跑了，他还没领盒饭'],
    lose: ['talk1', '剩下的红光满面，改拍过年吧'],
    trapped: ['talk1', '备用的也没了，谁的嘴这么快'],
    win: ['talk1', '抓齐了，鸡腿还我，下场要用'],
    win2: ['talk2', '导演，那鸡腿是塑料的'],
    win3: ['talk3', '怪不得那么有嚼劲'],
  },
  fakes: extras,
  reals: extras,
  tests: [
    {
      what: ['icon:stethoscope', '听诊器'],
      fake: ['still', 'worried', '里面很安静，客满了'],
      real: ['still', 'sad', '你听，它在背菜名'],
      caught: '嘘，鸡腿刚睡着',
    },
    {
      what: ['steamedBun', '馒头'],
      fake: ['no', 'sick', '放着吧，我看看就行'],
      real: ['eat', 'hungry', '什么馒头，哪有馒头'],
      caught: '实在塞不下了',
    },
    {
      what: ['floss', '牙线'],
      fake: ['coverEyes', 'shy', '牙缝里的，是角色需要'],
      real: ['think', 'hungry', '这面条有点细'],
      caught: '是鸡肉味的角色',
    },
    {
      what: ['icon:roll-of-paper', '纸巾'],
      says: ['talk1', '擦擦嘴，准备开拍'],
      fake: ['wipe', 'worried', '这油光，是化妆师打的'],
      real: ['eat', 'happy', '软的，有点像馒头'],
      caught: '化妆师说，下次多放点孜然',
    },
    {
      what: ['icon:dog', '剧组的狗'],
      fake: ['push', 'scared', '它老舔我手，这狗没教养'],
      real: ['pray', 'hungry', '兄弟，你碗里的分我一半'],
      caught: '它也吃了，它怎么不用抓',
    },
    {
      what: ['icon:megaphone', '喇叭'],
      says: ['talk1', '喊一声，我好饿'],
      fake: ['shout', 'smug', '我好饿，嗝'],
      real: ['cry', 'cry', '我好饿，导演，我没在演'],
      caught: '那是配乐',
    },
    {
      what: ['belt', '裤腰带'],
      fake: ['shake', 'worried', '松一格，这戏服它缩水'],
      real: ['pull', 'sad', '再紧一格，没格了，打个结'],
      caught: '松完舒服多了，谢谢导演',
    },
    {
      what: ['icon:open-book', '菜谱'],
      fake: ['push', 'disgusted', '油腻，换一本'],
      real: ['kiss', 'love', '第八页别翻，让我再舔舔'],
      caught: '第八页就是鸡腿，我有点怕',
    },
    {
      what: ['icon:bone', '骨头'],
      says: ['talk1', '在草堆里找到的'],
      fake: ['lookAround', 'shocked', '呀，怎么没藏好，我是说谁的'],
      real: ['give', 'hungry', '能熬汤，锅我带了'],
      caught: '左边第三堆草，还有一根',
    },
  ],
  trap: ['icon:poultry-leg', '备用鸡腿', '你已游戏失败，鸡腿不能拖给女人'],
  game: {
    place: picture(backdrop('ancientStreet')),
    mainSk: figure(
      person('man', {
        wears: 'hoodie',
        color: 'plum',
        slots: { mao: { look: 'topHat' }, ban: { icon: 'clapper-board', at: 'handRight', size: 100 } },
        acts: { at_win: { motion: 'argue', mood: 'angry' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win: figure(person('beggar', { mood: 'shy', acts: { at_win3: { motion: 'think', mood: 'happy' } } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
    after_win2: figure(
      person('woman', {
        wears: 'overalls',
        color: 'blue',
        hair: 'bun',
        slots: { ji: { icon: 'poultry-leg', at: 'handRight', size: 120 } },
        acts: { animation: 'give' },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
  },
});
