// The zoo closes, and eight visitors want to go home who live here. The guard finds them all out, and is number nine.
// Each says one thing that can be seen to be wrong, and carries something else that only looks suspicious.

import { dot, line, repeat } from '../../../art/draw.ts';
import { animal, drawing, moving, person } from '../../../art/index.ts';
import { area, backdrop, conversation, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, rightTalk, SPRAY, SPRAYS } from './replyDuel.scene.ts';

/**
 * Lets a thing start out of sight by naming hidden alone among its options. Visitors, animals,
 * touch areas and the closing figures all begin this way. So does the wool in slot after_404,
 * which has the zip in before_404 as its counterpart: 404 is step 4 and the choice after its three
 * replies, the pull on the zip.
 */
const hidden = true;
/**
 * The one act that every disguised visitor and the guard have in common. The guard and the man
 * with the sunglasses spread it and add acts of their own.
 */
const ACTS = { talk: 'talk' } as const;
/**
 * The acts of an animal once it is out of its disguise. Seven of the eight use them as they are.
 * The octopus is a moving icon and no animal figure, so it maps found to a beat of its own and has
 * no talk; keep the key found in both places when renaming it.
 */
const FOUND = { talk: { motion: 'talk', mood: 'worried' }, found: { motion: 'scared', mood: 'shocked' } } as const;
/**
 * All eight visitors stand on the same spot, so each group starts hidden. With the anchor at the
 * bottom middle, zero inside a group is the floor under the feet, at -465, and the 560 of its
 * height reach up to 95. The touch areas qunzi, lalian and baobao repeat the x of 185 as plain
 * numbers and have to be moved along with it.
 */
const THERE = { at: [185, -465], size: [260, 560], anchor: [0.5, 0], hidden } as const;
/**
 * The scale of the grown-up disguises. The little girl is drawn at 1.36 instead and does not use
 * it.
 */
const SIZE = { scale: 1.06 } as const;
/**
 * The animal shares a group with its disguise and stands on the same origin, so one can take the
 * place of the other without being moved. It is hidden on its own, since showing the group must
 * not give it away. The octopus sets its own place and a scale of 3.2, because it is made from an
 * icon.
 */
const REAL = { scale: 1.55, hidden } as const;

/**
 * The woman wears nothing by herself and gets skirt and top as slots, which makes them parts with
 * names. The long wide skirt matters for the picture: the octopus at her feet has a z of -50,
 * behind her, and is what the player finds by swiping the skirt up.
 */
const GOWN = {
  qun: { wear: 'skirt', color: 'wine', length: 1, flare: 50, hem: 'wavy' },
  yi: { wear: 'top', color: 'wine', sleeve: 'long' },
} as const;

/** It has no business on a person. */
const zip = drawing(
  () =>
    line('0,0 0,170', '#8b8fa5', 9) +
    repeat(12, i => line(`-9,${i * 15} 9,${i * 15}`, '#d8dbe8', 5)) +
    dot(0, 168, 15, '#fcb62e'),
  () => ({ x: -16, y: -4, width: 32, height: 188 }),
);
/** The same one, open, and what comes out of it. */
const wool = drawing(
  () =>
    line('-40,0 -30,90 0,170 30,90 40,0', '#8b8fa5', 9) +
    repeat(14, i =>
      dot(((i % 3) - 1) * (34 - i * 1.8), 8 + i * 10, 18, '#fffaf0', 'stroke="#cdbfae" stroke-width="4"'),
    ) +
    dot(0, 168, 15, '#fcb62e'),
  () => ({ x: -54, y: -14, width: 108, height: 200 }),
);

/**
 * Step N belongs to the group renN, with the disguise hN and the animal aN, so the three have to
 * be reordered together. The first reply is right except in steps 3, 4 and 7, where no reply is
 * and the skirt, the zip or the man himself has to be touched. Acts and lines are tied to a choice
 * by number: 601 is step 6, reply 1, where the guard holds out the banana, and 704_1 is the answer
 * to the deed of step 7, where the man turns his back and the tail shows. An answer given as a
 * pair names its own bubble, and so its voice.
 */
export default conversation({
  id: 27088,
  name: '过关请出示真脸',
  title: '查出装成游客的动物',
  loses: { at: 'end' },
  levelType: '真假',
  view: {
    at: [0, -90],
    width: 750,
    of: {
      zoo0: picture(backdrop('zoo')),
      guard0: figure(person('policeman', { mood: 'smug' }), { at: [-255, -465], scale: 1 }),
      rabbit0: figure(animal('rabbit', { mood: 'worried' }), { at: [-45, -440], scale: 1.25 }),
      panda0: figure(animal('panda', { mood: 'shy' }), { at: [125, -440], scale: 1.3 }),
      tiger0: figure(animal('tiger', { mood: 'smug' }), { at: [290, -440], scale: 1.3 }),
    },
  },
  bubbles: {
    boy_talk: { ...leftTalk(140), who: ['boy', 'bear'] },
    girl_talk: { ...rightTalk(172), who: 'anybody' },
    // Animals keep the voice that they came with.
    nan_talk: { ...rightTalk(172), voice: 'man', who: 'anybody' },
    lao_talk: { ...rightTalk(172), voice: 'oldMan', who: 'anybody' },
    boss_talk: { at: [190, 140], who: 'yuanzhang', tail: 'right' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    start: ['boy_talk', '等我舔完蜂蜜，动物一个也别想混出去'],
    '704_1': ['girl_talk', '转就转，后面又没东西'],
    found: ['boy_talk', '抓到一个'],
    clear: ['boy_talk', '没毛病，慢走'],
    lose: ['', '刚才广播说，有动物在排队坐公交'],
    win: ['boy_talk', '报告园长，八个都抓回来了'],
    win2: ['boss_talk', '干得好，你也回笼子吧'],
    win3: ['boy_talk', '我就说，上班不能舔蜂蜜'],
  },
  steps: [
    {
      asks: '我不饿，兜里什么都没装',
      tips: '点选：查口袋',
      replies: [
        ['查口袋', '没装东西，那叶子是谁的', '完了，我的胡萝卜'],
        ['查手机', '手机给我看看', '随便看，全是草的照片'],
        ['查门票', '门票给我看看', '口袋太满，挤丢了'],
      ],
    },
    {
      asks: '今天真干，我一滴水都没沾',
      tips: '点选：查鞋子',
      replies: [
        ['查鞋子', '鞋脱下来看看', ['nan_talk', '嘎，脚蹼终于能伸直了']],
        ['查雨伞', '带伞了没有', '我从来不打伞'],
        ['量体温', '量个体温', '三十七度，就是嗓子有点哑'],
      ],
    },
    {
      asks: '我两只手都空着，随便查',
      replies: [
        ['查帽子', '帽子摘下来看看', '没戴，头上就这些头发'],
        ['查手套', '手套脱了', '没戴，别碰我裙子，它掉色'],
        ['查门票', '门票给我看看', '哪只手拿着来着'],
      ],
      deed: true,
      tips: '上滑女人的裙摆',
    },
    {
      asks: '这身衣服，我从小穿到大',
      replies: [
        ['查头发', '头发是真的吗', '真的，我全身都是真的'],
        ['查指甲', '手伸出来', '刚剪的，就是这身衣服有点热'],
        ['查包包', '包打开', '没带包，就带了一身毛'],
      ],
      deed: '小妹妹，你拉链里咋全是羊毛',
      tips: '上滑小女孩的拉链',
    },
    {
      asks: '今天三十八度，真凉快',
      tips: '点选：查围巾',
      replies: [
        ['查围巾', '围巾摘了，我冬天光睡觉，不戴', ['lao_talk', '一摘我就想缩回去']],
        ['查年纪', '您老多大岁数', '不大，离退休还早'],
        ['查拐棍', '拐棍给我看看', '看吧，真的，我就是走得慢'],
      ],
    },
    {
      asks: '我刚从树，从公司下来',
      tips: '点选：请吃香蕉',
      replies: [
        ['请吃香蕉', '来，吃根香蕉再走', ['nan_talk', '吱，谢谢，还有吗']],
        ['请喝茶', '来，喝杯茶再走', '烫，我吹吹再喝'],
        ['请签字', '在这签个字', '签好了，画了棵树'],
      ],
    },
    {
      asks: '我前面后面都一样，真的',
      replies: [
        ['查手表', '你知道现在几点吗', '不知道，反正该睡了'],
        ['查作息', '昨晚几点睡的', '吃完就睡，睡醒就吃'],
        ['查户口', '老家是哪的', '四川，山里'],
      ],
      deed: '先生，麻烦你转个身',
      tips: '长按戴墨镜的男人1.5秒，让他转身',
    },
    {
      asks: '我眼神不好，看谁都像晚饭',
      tips: '点选：查眼镜',
      replies: [
        ['查眼镜', '眼镜摘下来', ['nan_talk', '这下看清了，你家几口人']],
        ['查体重', '上秤称称', '三百斤，最近没跑步'],
        ['查车票', '车票给我看看', '不坐车，翻两座山就到家'],
      ],
    },
  ],
  game: {
    zoo: picture(backdrop('zoo')),
    visitors: group({
      ren1: group(
        {
          h1: figure(
            person('woman', {
              wears: 'trenchCoat',
              slots: {
                luobo: { icon: 'icon:herb', at: 'chest', size: 58, dx: 44, dy: 84 },
                shouji: { icon: 'mobile-phone', at: 'handLeft', size: 70 },
              },
              acts: ACTS,
            }),
            SIZE,
          ),
          a1: figure(
            animal('rabbit', { slots: { luobo: { icon: 'carrot', at: 'handLeft', size: 110 } }, acts: FOUND }),
            REAL,
          ),
        },
        THERE,
      ),
      ren2: group(
        {
          h2: figure(
            person('man', {
              wears: 'casual',
              color: 'yellow',
              shoes: 'boots',
              shoeColor: 'orange',
              slots: { shui: { icon: 'draw:puddle', at: 'feet', size: 210, dy: 92, z: -50 } },
              acts: ACTS,
            }),
            SIZE,
          ),
          a2: figure(animal('duck', { acts: FOUND }), REAL),
        },
        THERE,
      ),
      ren3: group(
        {
          h3: figure(
            person('woman', {
              hair: 'bun',
              wears: 'nothing',
              slots: { ...GOWN, jiao: { icon: 'octopus', at: 'feet', size: 200, dy: 55, z: -50 } },
              acts: ACTS,
            }),
            SIZE,
          ),
          a3: figure(moving({ zhangyu: 'icon:octopus' }, { animation: 'beat', found: 'beat' }), {
            at: [0, 20],
            scale: 3.2,
            hidden,
          }),
        },
        THERE,
      ),
      ren4: group(
        {
          h4: figure(
            person('girl', {
              hair: 'curly',
              hairColor: 'blonde',
              wears: 'hoodie',
              color: 'plum',
              slots: {
                before_404: { icon: zip, at: 'chest', size: 138 },
                after_404: { icon: wool, at: 'chest', size: 130, hidden },
              },
              acts: ACTS,
            }),
            { scale: 1.36 },
          ),
          a4: figure(animal('sheep', { acts: FOUND }), REAL),
        },
        THERE,
      ),
      ren5: group(
        {
          h5: figure(
            person('oldMan', {
              slots: {
                scarf: { look: 'scarf', color: 'red' },
                guai: { icon: 'white-cane', at: 'handLeft', size: 190, turn: -38 },
              },
              acts: ACTS,
            }),
            SIZE,
          ),
          a5: figure(animal('turtle', { acts: FOUND }), REAL),
        },
        THERE,
      ),
      ren6: group(
        {
          h6: figure(
            person('man', {
              wears: 'tshirt',
              hair: 'messy',
              hairColor: 'brown',
              slots: { mao: { look: 'furryArms' }, kuzi: { wear: 'trousers', color: 'denim' } },
              acts: ACTS,
            }),
            SIZE,
          ),
          a6: figure(animal('monkey', { acts: FOUND }), REAL),
        },
        THERE,
      ),
      ren7: group(
        {
          h7: figure(
            person('man', {
              wears: 'hoodie',
              color: 'black',
              mood: 'sleepy',
              slots: {
                yan: { look: 'sunglasses' },
                weiba: { icon: 'draw:foam', at: 'feet', size: 90, dy: -215, z: 99, hidden },
                luchu: { icon: 'draw:foam', at: 'feet', size: 90, dx: 46, dy: -175, z: -50 },
              },
              acts: { ...ACTS, at_704_1: { motion: 'still', view: 'back', shows: ['weiba'], hides: ['yan', 'luchu'] } },
            }),
            SIZE,
          ),
          a7: figure(animal('panda', { acts: FOUND }), REAL),
        },
        THERE,
      ),
      ren8: group(
        {
          h8: figure(
            person('man', {
              wears: 'suit',
              color: 'orange',
              hair: 'slick',
              hairColor: 'chestnut',
              slots: { jing: { look: 'glasses' }, huzi: { look: 'moustache', color: 'white' } },
              acts: ACTS,
            }),
            SIZE,
          ),
          a8: figure(animal('tiger', { acts: FOUND }), REAL),
        },
        THERE,
      ),
    }),
    last: group(
      {
        yuanzhang: figure(person('teacher', { acts: { at_win2: { motion: 'point', mood: 'smug' } } }), {
          scale: 1.06,
        }),
      },
      { at: [190, -465], hidden },
    ),
    before_win3: group({
      boy: figure(
        person('policeman', {
          slots: {
            ...SPRAY,
            mi: { icon: 'honey-pot', at: 'handLeft', size: 90 },
            jiao: { icon: 'banana', at: 'handRight', size: 100, hidden },
          },
          acts: {
            ...ACTS,
            ...SPRAYS,
            at_601: { motion: 'talk', shows: ['jiao'] },
            at_601_1: 'idle', // eaten already
            at_lose: { motion: 'still', mood: 'shocked' },
            at_win2: { motion: 'still', mood: 'shocked' },
          },
        }),
        ON_LEFT,
      ),
    }),
    after_win3: group(
      {
        bear: figure(animal('bear', { acts: { animation: { motion: 'idle', mood: 'shy' } } }), { scale: 1.7 }),
      },
      { at: [-185, -465], hidden },
    ),
    zhuo: picture('counter', { stands: [-200, -520], size: [310, 200] }),
    imgNode: group({
      qunzi: touched([260, 220], { at: [185, -380], hidden }),
      lalian: touched([170, 280], { at: [185, -240], hidden }),
      baobao: area([260, 480], { at: [185, -200], hidden }, { click: area([0, 0]) }),
    }),
  },
});
