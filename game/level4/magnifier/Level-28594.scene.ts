// Twelve boys have rolled down a hill, and grandmother waits with the iodine. Nobody is hurt, they say. Under the glass every second one is, the last one in a place for which there is no plaster.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;
const boy = (
  hair: 'spiky' | 'short' | 'curly' | 'messy',
  color: 'yellow' | 'sky' | 'green' | 'orange' | 'red' | 'purple',
  slots = {},
) => person('boy', { hair, color, slots });

export default underGlass({
  id: 28594,
  name: '谁藏了伤口',
  title: '六个小子藏了伤，找出来',
  levelType: '真假',
  view: { at: [0, -30], width: 640 },
  buttons: ['上药', '上药'],
  scale: 1.2,
  voice: 'boy',
  bubbles: { talk1: { at: [0, 150], tail: 'right', voice: 'oldWoman' }, talk2: { at: [-185, 0], voice: 'boy' } },
  lines: {
    start: ['talk1', '一群小子，从坡上滚下来了'],
    start2: ['talk1', '都说没事，没事站那么直'],
    nothing: ['one', '奶奶，那里痒，不疼'],
    denied: ['one', '奶奶，凉，凉，凉'],
    wrong: ['talk1', '没伤口也抹，他成花猫了'],
    wrong_2: ['talk1', '抹错了，他笑了，是真不疼'],
    wrong_3: ['talk1', '药水不够抹错的，省着点'],
    lose: ['talk1', '药水抹完了，都抹在好地方'],
    win: ['talk1', '都抹好了，玩去吧'],
    win2: ['talk2', '奶奶，您胳膊上怎么也有'],
    win3: ['talk1', '嘘，那滑板真不好踩'],
  },
  checks: [
    {
      hello: ['talk1', '膝盖，给我看看膝盖'],
      people: [
        {
          who: boy('spiky', 'yellow', {
            it: { icon: 'adhesive-bandage', at: 'feet', size: 70, dy: -50, dx: 14, z: 95, hidden },
          }),
          secrets: [
            { name: '左边的膝盖', at: 'legs', shows: ['it'], act: ['still', 'worried'], says: '这是贴纸，今年流行' },
          ],
        },
        {
          who: boy('spiky', 'yellow', {
            it: { icon: 'pile-of-poo', at: 'feet', size: 60, dy: -50, dx: 14, z: 95, hidden },
          }),
          secrets: [
            { name: '右边的膝盖', at: 'legs', shows: ['it'], act: ['still', 'shy'], says: '不是伤，是牛走过的路' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '贴纸下面，怎么还喊疼'],
    },
    {
      hello: ['talk1', '手别背着，拿出来'],
      people: [
        {
          who: boy('short', 'sky', { it: { icon: 'lollipop', at: 'handLeft', size: 90, hidden } }),
          secrets: [{ name: '左边的手', at: 'left', shows: ['it'], act: ['eat', 'happy'], says: '是糖，您的抽屉没锁' }],
        },
        {
          who: boy('short', 'sky', { it: { icon: 'draw:bandage', at: 'handRight', size: 90, hidden } }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['it'],
              act: ['shake', 'worried'],
              says: '我这是机器人的手，不疼，滴',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '机器人，忍着点'],
    },
    {
      hello: ['talk1', '嘴怎么都闭那么紧'],
      people: [
        {
          who: boy('curly', 'green', { it: { look: 'missingTeeth', hidden } }),
          secrets: [
            { name: '左边的嘴', at: 'face', shows: ['it'], act: ['coverEyes', 'shy'], says: '牙没掉，它出去玩了' },
          ],
        },
        {
          who: boy('curly', 'green', { it: { icon: 'frog', at: 'face', size: 90, dy: 20, hidden } }),
          secrets: [
            { name: '右边的嘴', at: 'face', shows: ['it'], act: ['scared', 'worried'], says: '呱，它自己跳进来的' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '牙找着了，在你鞋里'],
    },
    {
      hello: ['talk1', '帽子底下，鼓起来一块'],
      people: [
        {
          who: boy('messy', 'orange', {
            hat: { look: 'beanieHat', color: 'red' },
            it: { icon: 'draw:steamedBun', at: 'head', size: 100, hidden },
          }),
          secrets: [
            {
              name: '左边的帽子',
              at: 'head',
              hides: ['hat'],
              shows: ['it'],
              act: ['still', 'happy'],
              says: '是馒头，午饭捂着，热的',
            },
          ],
        },
        {
          who: boy('messy', 'orange', {
            hat: { look: 'beanieHat', color: 'red' },
            it: { icon: 'egg', at: 'head', size: 80, hidden },
          }),
          secrets: [
            {
              name: '右边的帽子',
              at: 'head',
              hides: ['hat'],
              shows: ['it'],
              act: ['still', 'dizzy'],
              says: '我在长个，先长这一块',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '长得真快，拿勺子来压压'],
    },
    {
      hello: ['talk1', '袖子破了，胳膊破没破'],
      people: [
        {
          who: boy('short', 'red', { it: { icon: 'draw:rag', at: 'handLeft', size: 80, hidden } }),
          secrets: [
            { name: '左边的胳膊', at: 'left', shows: ['it'], act: ['wave', 'happy'], says: '衣服破了，它替我疼了' },
          ],
        },
        {
          who: boy('short', 'red', { it: { icon: 'adhesive-bandage', at: 'handRight', size: 90, hidden } }),
          secrets: [
            { name: '右边的胳膊', at: 'right', shows: ['it'], act: ['still', 'cry'], says: '是路先撞我的，路没事' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '奶奶这就去说那条路'],
    },
    {
      hello: ['talk1', '最后两个，怎么捂着胸口'],
      people: [
        {
          who: boy('spiky', 'purple', { it: { icon: 'broken-heart', at: 'chest', size: 110, dy: 20, z: 90, hidden } }),
          secrets: [
            { name: '左边的胸口', at: 'chest', shows: ['it'], act: ['cry', 'cry'], says: '小花跟别人滚下坡了' },
          ],
        },
        {
          who: boy('spiky', 'purple', { it: { icon: 'hamster', at: 'chest', size: 110, dy: 20, z: 90, hidden } }),
          secrets: [
            { name: '右边的胸口', at: 'chest', shows: ['it'], act: ['hug', 'love'], says: '它也滚下来了，它说还要' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '这个药水不管用，吃糖吧'],
      no: ['talk1', '仓鼠没事，你再看看那颗心'],
    },
  ],
  game: {
    place: picture(backdrop('village')),
    mainSk: figure(
      person('oldWoman', {
        slots: {
          yao: { icon: 'lotion-bottle', at: 'handRight', size: 90 },
          tie: { icon: 'adhesive-bandage', at: 'handLeft', size: 70, hidden },
        },
        acts: {
          at_win: 'wave',
          at_win2: { motion: 'still', mood: 'shocked', shows: ['tie'] },
          at_win3: { motion: 'think', mood: 'shy', shows: ['tie'] },
        },
      }),
      { at: [0, -250], scale: 0.78 },
    ),
    after_win2: figure(person('boy', { acts: { animation: 'point', at_win3: { motion: 'laugh', mood: 'joy' } } }), {
      at: [-185, -395],
      scale: 0.94,
      hidden,
    }),
  },
});
