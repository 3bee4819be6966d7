/*
 * Lists store members as cards that open the member's file. The gender is a code, so the screen
 * loads the GENDER dictionary and hands each row a nameOf built from it, with the same lookup
 * settings as memberFile.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { FactGrid } from 'app/components/record/FactGrid';
import { useDictionaries } from 'app/features/config/useDictionaries';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import { useCallback } from 'react';
import { type NameOf, namesFrom } from '../files/fileTable';
import { memberFile } from '../files/memberFile';
import type { StoreMember } from '../storeMemberService';
import { dealerStoreMemberList } from '../storeMembers';

export const { onEnter } = dealerStoreMemberList;

/**
 * The route takes the member's id alone, so rows of one member in different stores open the same
 * file.
 */
const renderMember = (member: StoreMember, nameOf: NameOf) => (
  <ListCard title={member.name} onPress={() => router.push('DealerStoreMemberDetail', { id: member.id })}>
    <FactGrid
      facts={[
        { label: '手机号：', value: member.mobile },
        { label: '性别：', value: nameOf('GENDER', member.gender) },
        { label: '角色：', value: member.types?.join(',') },
        { label: '状态：', value: member.statusDesc },
        { label: '门店名称：', value: member.storeName },
        { label: '门店编号：', value: member.storeCode },
        { label: '门店类型：', value: member.storeType },
        { label: '创建时间：', value: dayOf(member.createdAt) },
      ]}
    />
  </ListCard>
);

export default function DealerStoreMemberList() {
  const codes = useDictionaries('GENDER');
  // Depends on codes: the function stays the same between renders and is replaced when the
  // dictionary changes, without which rows would keep naming genders from the old one.
  const renderRow = useCallback(
    (member: StoreMember) => renderMember(member, namesFrom(codes, memberFile.lookup)),
    [codes],
  );
  return (
    <ListPage
      title="门店店员列表"
      list={dealerStoreMemberList}
      renderItem={renderRow}
      emptyText="还没有门店店员"
    />
  );
}
