// A man finds a beauty frozen in the sea and melts the ice about her. What comes out has a beard: it is the dragon king.
// He hopes for something else in the ice.

import { person } from '../../../art/index.ts';
import { backdrop } from '../../../workshop/kit/index.ts';
import { KING, kingSlots } from './myths.scene.ts';
import { thawing } from './thawing.scene.ts';

const beauty = person('beauty', {
  color: 'teal',
  hair: 'long',
  hairColor: 'blue',
  skin: 'pale',
  mood: 'asleep',
  slots: { crown: { icon: 'crown', at: 'head', size: 70 } },
  acts: { animation: { motion: 'still', mood: 'asleep' }, while_9: { motion: 'still', mood: 'joy' } },
});
const king = person('emperor', {
  ...KING,
  color: 'teal',
  mood: 'smug',
  slots: { ...kingSlots, whiskers: { look: 'longBeard', color: 'blue' } },
  acts: { animation: { motion: 'handsOnHips', mood: 'smug' }, at_win3: { motion: 'kiss', mood: 'wink' } },
});
const man = person('man', {
  wears: 'suit',
  color: 'plum',
  hair: 'slick',
  mood: 'love',
  acts: {
    while: { motion: 'happy', mood: 'love' },
    while_7: { motion: 'hug', mood: 'cold' },
    while_10: { motion: 'still', mood: 'shocked' },
    while_8: { motion: 'lookAround', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'pray', mood: 'scared' },
  },
});

export default thawing({
  id: 30926,
  name: '龙王冻成美女了',
  title: '用九个办法给美女解冻',
  room: backdrop('room', 'evening'),
  side: -1,
  finder: man,
  voice: 'man',
  frozen: beauty,
  thawed: king,
  hug: '拖动男人到冰块',
  lines: {
    found: ['talk2', '哇东海都结冰了，龙王变成冰冻美女了，不能让美女受冻', 4],
    start: ['talk1', '得想办法给龙王解冻', 1.5],
    win: ['talk3', '你救了我，想要什么补偿', 2.5],
    win2: ['talk1', '能不能再冻回去'],
    win3: ['talk3', '晚了，本王今晚住你这儿'],
    lose: ['talk1', '呜呜呜，白忙活了', 2],
    not_9: ['talk1', '屋里太暗，镜子照不出她的美'],
    warn_hammerBox: ['talk1', '对美女哪能动锤子'],
    cup: ['talk1', '凉的不行，女孩子要喝热的'],
    else: ['talk1', '不合适，第一印象很重要'],
  },
  says: {
    1: ['talk1', '美女别怕，我只钻过墙'],
    2: ['talk1', '轻轻铲，别碰坏了发型'],
    3: ['talk1', '多喝热水，情话我就会这句'],
    4: ['talk1', '咦，她哼歌是男低音'],
    5: ['talk1', '暖风一吹，一股海带味'],
    6: ['talk1', '撒点盐，她说再来点蒜'],
    7: ['talk1', '抱一下，她咋闻着像咸鱼'],
    8: ['talk1', '砂纸一磨，她嫌我手劲小'],
    9: ['talk1', '照镜子嘛，她先看了看牙'],
    10: ['talk3', '手劲这么大，本宫回海里了'],
  },
});
