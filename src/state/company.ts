import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useCompanyRepository } from '@/ports/accessors';
import type { CompanyCreation } from '@/ports/repositories/CompanyRepository';
import { run } from './operations';

export function useSaveCompanyRepository() {
  const { companyRepository } = useCompanyRepository();
  const queryClient = useQueryClient();
  return run(
    'saveCompany',
    useMutation({
      mutationFn: (company: CompanyCreation) => companyRepository.save(company),
      // All that has been read is of an account without a shop.
      onSuccess: () => void queryClient.resetQueries(),
    }),
  );
}
