import type { SearchInput } from '@/backend/generated'
import { usePagedList } from '@/utils/usePagedList'
import { createProductList } from './productList'

export const useProductList = (input: SearchInput) => usePagedList(() => createProductList(input))
