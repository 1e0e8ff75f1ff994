export const clearIconBadge = async (): Promise<void> => undefined
