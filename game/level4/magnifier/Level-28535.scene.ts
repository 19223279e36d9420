// Seven daughters, seven suitors, and a mother with a magnifying glass. Whoever impresses everybody has a toy boat in his pocket; the last one is her youngest. The daughters had rather thought of moving out.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;

export default underGlass({
  id: 28535,
  name: '七个女儿选女婿',
  title: '照清楚七位，再定女婿',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  waits: 'first',
  buttons: ['做女婿', '送客'],
  tools: { shui: ['basin', '洗脸水'], tang: ['icon:lollipop', '棒棒糖'] },
  voice: 'man',
  bubbles: { talk1: { at: [-230, 100], voice: 'woman' }, talk2: { at: [120, 130], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['talk1', '七个闺女，今天来了七位'],
    start2: ['talk1', '嘴上说的不算，我照照'],
    nothing: ['one', '阿姨，那里是痒痒肉'],
    wrong: ['talk1', '等下，他没照出来的那样好吧'],
    wrong_2: ['talk1', '好的送走了，他把汤也端走了'],
    wrong_3: ['talk1', '我这眼神，镜子也救不了'],
    lose: ['talk1', '家里来了一船玩具，人都没留住'],
    win: ['talk1', '三个好女婿，都搬进来住'],
    win2: ['talk2', '妈，我们是想搬出去'],
    win3: ['talk1', '行，那我跟着搬'],
  },
  checks: [
    {
      hello: ['talk1', '大女儿这位，说是开船来的'],
      people: [
        {
          who: person('boss', {
            color: 'gold',
            slots: {
              guang: { hair: 'balding', color: 'grey', hidden },
              chuan: { icon: 'sailboat', at: 'handLeft', size: 100, hidden },
              dian: { icon: 'battery', at: 'handRight', size: 80, hidden },
            },
          }),
          secrets: [
            { name: '左手', at: 'left', shows: ['chuan'], act: ['give', 'smug'], says: '就是它，洗澡的时候可威风了' },
            { name: '右手', at: 'right', shows: ['dian'], act: ['still', 'worried'], says: '航程十分钟，得换电池' },
            {
              name: '头发',
              at: 'head',
              hides: ['hair'],
              shows: ['guang'],
              act: ['coverEyes', 'shy'],
              says: '头发出海了，还没回来',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '慢走，小心门口那摊水'],
    },
    {
      hello: ['talk1', '二女儿这位，一句话不说'],
      people: [
        {
          who: person('clerk', {
            color: 'brown',
            mood: 'shy',
            slots: {
              bao: { icon: 'briefcase', at: 'handLeft', size: 110 },
              zhao: { icon: 'framed-picture', at: 'chest', size: 120, dy: 40, z: 90, hidden },
              tang: { icon: 'draw:thermos', at: 'handLeft', size: 110, hidden },
              zi: { icon: 'memo', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '公文包',
              at: 'left',
              hides: ['bao'],
              shows: ['tang'],
              act: ['give', 'shy'],
              says: '她天天加班，我天天送汤',
            },
            { name: '右手', at: 'right', shows: ['zi'], act: ['write', 'worried'], says: '开场白写了三页，念不出来' },
            {
              name: '胸口',
              at: 'chest',
              shows: ['zhao'],
              act: ['hug', 'love'],
              says: '小学毕业照，我站她后面，没敢说话',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '汤先放下，人也坐下'],
    },
    {
      hello: ['talk1', '三女儿这位，能扛两袋米'],
      people: [
        {
          who: person('athlete', {
            slots: {
              zheng: { icon: 'identification-card', at: 'handLeft', size: 100, hidden },
              qiu: { icon: 'balloon', at: 'chest', size: 130, dy: 30, z: 90, hidden },
              tong: { icon: 'draw:bicyclePump', at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            { name: '胸肌', at: 'chest', shows: ['qiu'], act: ['scared', 'worried'], says: '别碰，碰了要漏' },
            { name: '右手', at: 'right', shows: ['tong'], act: ['pull', 'shy'], says: '早晚各打一次气，很自律的' },
            {
              name: '左手',
              at: 'left',
              shows: ['zheng'],
              act: ['lookAround', 'worried'],
              says: '五十八岁，二十八是腰围',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '往家飘吧，今天顺风'],
    },
    {
      hello: ['talk1', '四女儿这位，写了一千首诗'],
      people: [
        {
          who: person('scholar', {
            slots: {
              mo: { look: 'inkSpots', hidden },
              juan: { icon: 'scroll', at: 'handLeft', size: 110 },
              ji: { icon: 'printer', at: 'handLeft', size: 120, hidden },
              ming: { icon: 'busts-in-silhouette', at: 'chest', size: 110, dy: 40, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '诗稿',
              at: 'left',
              hides: ['juan'],
              shows: ['ji'],
              act: ['write', 'smug'],
              says: '名字空着，打出来再填',
            },
            { name: '胸口', at: 'chest', shows: ['ming'], act: ['coverEyes', 'shy'], says: '老四收到了，老五也收到了' },
            { name: '他的脸', at: 'face', by: 'shui', deeper: '阿姨，我洗过脸了', says: '哎呀，墨没干' },
            {
              name: '脸',
              at: 'face',
              deeper: '先给他洗把脸',
              shows: ['mo'],
              act: ['coverEyes', 'shocked'],
              says: '小抄写脸上，方便照着镜子背',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '我也收到了，写得还行'],
    },
    {
      hello: ['talk1', '五女儿这位蒙着脸，我先报个警'],
      people: [
        {
          who: person('thief', {
            slots: {
              hen: { icon: 'draw:scratches', at: 'chest', size: 120, dy: 40, z: 90, hidden },
              dai: { icon: 'draw:sack', at: 'handRight', size: 130 },
              mao: { icon: 'cat', at: 'handRight', size: 120, hidden },
            },
          }),
          secrets: [
            { name: '面罩', at: 'face', hides: ['mask'], act: ['coverEyes', 'shy'], says: '我脸红，蒙着点好看' },
            {
              name: '麻袋',
              at: 'right',
              hides: ['dai'],
              shows: ['mao'],
              act: ['hug', 'love'],
              says: '老五捡的猫，您不让养，我养着',
            },
            {
              name: '他的身子',
              at: 'belly',
              by: 'right',
              deeper: '阿姨，后面真没东西',
              says: '转过来就转过来，后面也脸红',
            },
            {
              name: '后背',
              at: 'chest',
              deeper: '先让他转个身',
              shows: ['hen'],
              act: ['still', 'shy'],
              says: '猫挠的，三十六道，它喜欢我',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '原来是你，猫也进来吧'],
    },
    {
      hello: ['talk1', '六女儿这位是王子，骑白马来的'],
      people: [
        {
          who: person('prince', {
            slots: {
              ji: { icon: 'mobile-phone', at: 'handLeft', size: 90, hidden },
              liao: { icon: 'speech-balloon', at: 'chest', size: 130, dy: 30, z: 92, hidden },
              bao: { icon: 'hamburger', at: 'handLeft', size: 100, hidden },
              di: { icon: 'boy', at: 'handRight', size: 110, hidden },
            },
          }),
          secrets: [
            {
              name: '王冠',
              at: 'head',
              hides: ['crown'],
              shows: ['bao'],
              act: ['give', 'shy'],
              says: '买汉堡送的，套餐加五块',
            },
            { name: '缰绳', at: 'right', shows: ['di'], act: ['pull', 'worried'], says: '马是我弟，你快叫一声' },
            {
              name: '左边的口袋',
              at: 'left',
              by: 'left',
              deeper: '口袋里没啥，别掏',
              shows: ['ji'],
              says: '手机，王子也得交话费',
            },
            { name: '手机', at: 'left', by: 'tap', deeper: true, shows: ['liao'], says: '叮，叮叮，叮' },
            {
              name: '聊天记录',
              at: 'chest',
              deeper: '手机还没点开',
              act: ['coverEyes', 'worried'],
              says: '都是妈妈问我，马还了没有',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '给马擦擦汗，带他去写作业'],
    },
    {
      hello: ['talk1', '七女儿这位，胡子挺有派头'],
      people: [
        {
          who: person('man', {
            wears: 'suit',
            color: 'plum',
            mood: 'smug',
            slots: {
              beard: { look: 'moustache', color: 'black' },
              chang: { hair: 'twinTails', color: 'black', hidden },
              tang: { icon: 'lollipop', at: 'handRight', size: 90, hidden },
            },
          }),
          secrets: [
            { name: '他', at: 'face', by: 'tang', act: ['eat', 'joy'], says: '草莓味的，你咋知道我爱吃' },
            {
              name: '胡子',
              deeper: '胡子是真的，别拉',
              at: 'face',
              by: 'down',
              hides: ['beard'],
              act: ['coverEyes', 'shocked'],
              says: '哎呀，胶水没干',
            },
            {
              name: '头发',
              at: 'head',
              deeper: true,
              hides: ['hair'],
              shows: ['chang', 'tang'],
              act: ['wave', 'shy'],
              says: '妈，是我，老七，我谁也不嫁',
            },
          ],
          kept: person('girl', { hair: 'twinTails', hairColor: 'black' }),
        },
      ],
      right: 1,
      bye: ['talk1', '你爸的西装挂回去，洗手吃饭'],
      no: ['talk1', '自己闺女，做什么女婿'],
    },
  ],
  game: {
    place: picture(backdrop('livingRoom')),
    mainSk: figure(
      person('mother', {
        color: 'wine',
        hair: 'bun',
        acts: {
          at_win: { motion: 'clap', mood: 'joy' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'thumbsUp', mood: 'happy' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: figure(
      person('woman', {
        color: 'teal',
        hair: 'ponytail',
        acts: { animation: { motion: 'pray', mood: 'worried' }, at_win3: { motion: 'faint', mood: 'shocked' } },
      }),
      {
        at: [120, -395],
        scale: 0.9,
        hidden,
      },
    ),
  },
});
