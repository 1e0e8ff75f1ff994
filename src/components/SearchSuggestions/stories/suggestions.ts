import { SuggestionType } from '@/backend/generated'

const suggestion = (type: SuggestionType, name: string) => [{ id: '123abc', type, name, slug: 'some/slug' }]

export const brandSuggestions = suggestion(SuggestionType.Brand, 'Some suggested brand')
export const categorySuggestions = suggestion(SuggestionType.Category, 'Some suggested category')
export const productSuggestions = suggestion(SuggestionType.Product, 'Some suggested product')
